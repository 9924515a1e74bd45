import {EText} from '#/core/constants/enumerations/EText';
import {type SectionItem} from '#/core/records/SectionItem';
import {theme} from '#/core/theme/theme';
import {PressableScale} from '#/ui/controls/PressableScale';
import {ViewWithInnerBorder} from '#/ui/effects/ViewWithInnerBorder';
import {PosterImage} from '#/ui/media/PosterImage';
import {CustomText} from '#/ui/text/CustomText';

import {openBannerSeries} from '../hero/openBannerSeries';
import {usePaletteStyles} from './paletteStyles';

type Props = {
  item: SectionItem;
  /** In the palette, from 0. */
  index: number;
  testID: string;
};

export function PaletteCell({item, index, testID}: Props) {
  const styles = usePaletteStyles();
  return (
    <PressableScale
      testID={testID}
      accessibilityLabel={item.name}
      focusRingRadius={styles.cover.borderRadius}
      style={styles.cell}
      onPress={() => openBannerSeries(item, index, 'Palette')}
    >
      <ViewWithInnerBorder
        borderColor={theme.borderMainTertiary}
        borderRadius={styles.cover.borderRadius}
        style={styles.cover}
      >
        <PosterImage uri={item.coverUrl} blurHash={item.coverBlurHash} style={styles.picture} />
      </ViewWithInnerBorder>
      <CustomText
        text={item.name}
        type={EText.Caption3Medium}
        color={theme.textPrimary}
        numberOfLines={2}
        addStyles={styles.title}
      />
    </PressableScale>
  );
}
