import {type ComponentType} from 'react';
import {View} from 'react-native';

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
      <View key={name} style={{width: 84, alignItems: 'center', gap: 6}}>
        <Icon width={24} height={24} color={theme.iconPrimary} />
        <CustomText
          text={name.replace('Icon', '')}
          type={EText.SmallCaptionBold}
          color={theme.textTertiary}
          numberOfLines={1}
        />
      </View>
    ))}
  </GallerySection>
);
