import {StyleSheet, View} from 'react-native';

import {EText} from '#/core/constants/enumerations/EText';
import {theme} from '#/core/theme/theme';
import {CustomText} from '#/ui/text/CustomText';
import {ResponsiveText} from '#/ui/text/ResponsiveText';
import {SeriesTags} from '#/ui/text/SeriesTags';

import {GallerySection} from './GallerySection';

const TAGS = [
  'Revenge',
  'Hidden identity',
  'Second chance',
  'Office',
  'Enemies to lovers',
  'Family',
  'Secrets',
];
const LONG_TEXT = 'A long label that has to find its place in one narrow line';

export const TextGallery = () => (
  <>
    <GallerySection title="Text styles">
      <View style={styles.names}>
        {Object.values(EText).map(type => (
          <CustomText
            key={type}
            text={type.replace(/\B[A-Z]/g, ' $&')}
            type={type}
            color={theme.textPrimary}
          />
        ))}
      </View>
    </GallerySection>
    <GallerySection title="Texts that keep to their place">
      <View style={{width: 220, gap: 12}}>
        <CustomText
          text={LONG_TEXT}
          type={EText.SubHeadMedium}
          color={theme.textSecondary}
          numberOfLines={1}
        />
        <CustomText
          text={LONG_TEXT}
          type={EText.SubHeadMedium}
          color={theme.textSecondary}
          numberOfLines={1}
          adjustsFontSizeToFit
          minimumFontScale={0.7}
        />
        <ResponsiveText
          text={LONG_TEXT}
          type={EText.HeadlineBold}
          color={theme.textPrimary}
          maxTextWidth={220}
          numberOfLines={2}
        />
      </View>
      <View style={{width: 300}}>
        <SeriesTags tags={TAGS} />
      </View>
    </GallerySection>
  </>
);

const styles = StyleSheet.create({
  names: {width: '100%', flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline', gap: 16},
});
