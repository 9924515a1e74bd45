import {EText} from '#/core/constants/enumerations/EText';
import {theme} from '#/core/theme/theme';
import {type SeriesCard} from '#/features/catalogue/cards/SeriesCard';
import {SeriesPressable} from '#/features/catalogue/cards/SeriesPressable';
import {ViewWithInnerBorder} from '#/ui/effects/ViewWithInnerBorder';
import {PosterImage} from '#/ui/media/PosterImage';
import {CustomText} from '#/ui/text/CustomText';

import {usePaletteStyles} from './paletteStyles';

type Props = {
  item: SeriesCard;
  /** In the palette, from 0. */
  index: number;
  testID: string;
};

export function PaletteCell(card: Props) {
  const {item} = card;
  const styles = usePaletteStyles();
  return (
    <SeriesPressable
      {...card}
      place="Palette"
      section="Home"
      aiSource="main_screen_banner"
      borderRadius={styles.cover.borderRadius}
      style={styles.cell}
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
    </SeriesPressable>
  );
}
