import {type ComponentType} from 'react';
import {StyleSheet, View} from 'react-native';

import {EText} from '#/core/constants/enumerations/EText';
import {theme} from '#/core/theme/theme';
import {CustomText} from '#/ui/text/CustomText';

import {GallerySection} from './GallerySection';

type IconModule = Record<string, ComponentType<{width: number; height: number; color: string}>>;
type IconFolder = {keys(): string[]; (path: string): IconModule};

// The bundler's way to take a whole folder; only this page needs it.
const folder = (
  require as unknown as {context(path: string, deep: boolean, files: RegExp): IconFolder}
).context('../../assets/icons', false, /(Icon|Sound|Volume|Check)\w*\.tsx$/);
const icons = folder
  .keys()
  .filter(path => !path.includes('create'))
  .flatMap(path => Object.entries(folder(path)));

export const IconGallery = () => (
  <GallerySection title="Icons">
    {icons.map(([name, Icon]) => (
      <View key={name} style={styles.entry}>
        <View style={[styles.ground, name === 'AppleIcon' && {backgroundColor: theme.bgInverse}]}>
          <Icon width={24} height={24} color={theme.iconPrimary} />
        </View>
        <CustomText
          text={name.replace('Icon', '').replace(/\B[A-Z]/g, ' $&')}
          type={EText.SmallCaptionBold}
          color={theme.textTertiary}
          addStyles={styles.name}
        />
      </View>
    ))}
  </GallerySection>
);

const styles = StyleSheet.create({
  entry: {width: 73, alignItems: 'center', gap: 4},
  ground: {padding: 4, borderRadius: 6},
  name: {textAlign: 'center'},
});
