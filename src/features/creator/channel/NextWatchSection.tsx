import {useTranslation} from 'react-i18next';
import {StyleSheet, View} from 'react-native';

import {KelvoranLogo} from '#/assets/icons/KelvoranLogo';
import {EText} from '#/core/constants/enumerations/EText';
import {horizontalScale, verticalScale} from '#/core/scaling/scaling';
import {theme} from '#/core/theme/theme';
import {type SeriesCardProps} from '#/features/catalogue/cards/SeriesCardProps';
import {SeriesPressable} from '#/features/catalogue/cards/SeriesPressable';
import {CardRow} from '#/features/catalogue/rows/CardRow';
import {openSeries} from '#/navigation/openSeries';
import {GradientView} from '#/ui/effects/GradientView';
import {SoftLight} from '#/ui/screens/SoftLight';
import {useLayoutScale} from '#/ui/styles/useLayoutScale';
import {useStyles} from '#/ui/styles/useStyles';
import {CustomText} from '#/ui/text/CustomText';

import {getPosterRadius, KelvoranPoster} from '../kit/KelvoranPoster';
import {KelvoranCtaButton} from '../kit/KelvoranCtaButton';
import {KELVORAN_PLACE} from '../series/kelvoranPlaces';
import {type RailProps} from './ChannelRail';

const PLACE = KELVORAN_PLACE.previews;

/** What the viewer hasn't begun yet, on a band of its own. */
export function NextWatchSection({series}: RailProps) {
  const {t} = useTranslation();
  const styles = useStyles(createStyles);
  const {horizontal} = useLayoutScale();
  return (
    <GradientView colors={BAND} style={styles.band}>
      <SoftLight color="69, 80, 255" stops={GLOW} style={styles.glow} />
      <GradientView colors={EDGE} start={LEFT} end={RIGHT} style={styles.edge} />
      <View accessibilityRole="header" style={styles.header}>
        <KelvoranLogo width={72 * horizontal} height={20 * horizontal} />
        <CustomText text={t('yourNextWatch')} type={EText.Title3Bold} color={theme.textPrimary} />
      </View>
      <CardRow
        id={PLACE}
        series={series}
        size={useStyles(getSize)}
        leadingInset={styles.header.marginHorizontal}
        renderCard={card => <NextWatchCard {...card} />}
        place={PLACE}
        section="Home"
        testIDPrefix={PLACE}
      />
    </GradientView>
  );
}

function NextWatchCard(card: SeriesCardProps) {
  const {poster, ...styles} = useStyles(createCardStyles);
  const {item: series, place, section, index, testID} = card;
  return (
    <View>
      <SeriesPressable {...card} borderRadius={poster.borderRadius} style={styles.card}>
        <KelvoranPoster
          item={series}
          uri={series.clearCover || series.coverUrl}
          width={poster.width}
          height={poster.height}
        >
          <GradientView colors={SHADE} style={styles.shade} />
        </KelvoranPoster>
      </SeriesPressable>
      <View style={styles.details}>
        <View style={styles.name}>
          <CustomText
            text={series.name}
            type={EText.CaptionSemiBold}
            color={theme.textPrimary}
            numberOfLines={2}
            addStyles={styles.nameText}
          />
        </View>
        <KelvoranCtaButton
          kind="watch"
          size="small"
          width={134}
          testID={testID?.replace(PLACE, `${PLACE}_watch`)}
          onPress={() => openSeries({series, place, section, index})}
        />
      </View>
    </View>
  );
}

const BAND = ['#0F1430', theme.bgPrimary];
const EDGE = ['rgba(140, 160, 255, 0)', 'rgba(140, 160, 255, 0.6)', 'rgba(140, 160, 255, 0)'];
const SHADE = [`${theme.bgPrimary}00`, `${theme.bgPrimary}E6`];
const GLOW = [
  [0.45, 0],
  [0, 1],
] as const;
const LEFT = {x: 0, y: 0};
const RIGHT = {x: 1, y: 0};

const getSize = () => ({
  width: horizontalScale(158),
  height: horizontalScale(281),
  gap: horizontalScale(10),
});

const createStyles = () =>
  StyleSheet.create({
    band: {gap: verticalScale(16), paddingVertical: verticalScale(20), overflow: 'hidden'},
    // Its middle lies near the band's upper right corner.
    glow: {
      position: 'absolute',
      top: horizontalScale(-160),
      right: '-20%',
      width: '60%',
      height: horizontalScale(320),
    },
    edge: {position: 'absolute', top: 0, right: 0, left: 0, height: 1},
    header: {gap: verticalScale(8), marginHorizontal: horizontalScale(16)},
  });

const createCardStyles = () => {
  const {width, height} = getSize();
  return {
    ...StyleSheet.create({
      card: {width, height},
      shade: {
        position: 'absolute',
        top: (height * 131) / 281,
        right: 0,
        bottom: 0,
        left: 0,
        pointerEvents: 'none',
      },
      details: {
        position: 'absolute',
        right: 0,
        bottom: horizontalScale(12),
        left: 0,
        alignItems: 'center',
        gap: verticalScale(8),
        pointerEvents: 'box-none',
      },
      // Not on the text itself: there Android doesn't heed it.
      name: {paddingHorizontal: horizontalScale(12), pointerEvents: 'none'},
      nameText: {textAlign: 'center'},
    }),
    poster: {width, height, borderRadius: getPosterRadius()},
  };
};
