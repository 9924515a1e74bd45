import {useTranslation} from 'react-i18next';
import {StyleSheet, View} from 'react-native';

import {KelvoranBellFilledIcon} from '#/assets/icons/KelvoranBellFilledIcon';
import {KelvoranBellOutlineIcon} from '#/assets/icons/KelvoranBellOutlineIcon';
import {EText} from '#/core/constants/enumerations/EText';
import {fontSize, horizontalScale, verticalScale} from '#/core/scaling/scaling';
import {useAppSelector} from '#/core/store/hooks';
import {theme} from '#/core/theme/theme';
import {type SeriesCardProps} from '#/features/catalogue/cards/SeriesCardProps';
import {getKelvoranReleaseDateParts} from '#/state/creator/releaseDates';
import {selectorLanguage} from '#/state/language/languageSelectors';
import {hitSlop} from '#/ui/controls/hitSlop';
import {PressableScale} from '#/ui/controls/PressableScale';
import {useStyles} from '#/ui/styles/useStyles';
import {CustomText} from '#/ui/text/CustomText';

import {getPosterRadius, KelvoranPoster} from '../kit/KelvoranPoster';
import {KELVORAN_PLACE} from '../series/kelvoranPlaces';
import {useKelvoranSeriesActions} from '../series/useKelvoranSeriesActions';
import {ChannelRail, type RailProps} from './ChannelRail';

const PLACE = KELVORAN_PLACE.comingSoon;

export function ComingSoonSection({series, todayKey}: RailProps & {todayKey: string}) {
  const {t} = useTranslation();
  return (
    <ChannelRail
      title={t('comingSoonTitle')}
      place={PLACE}
      series={series}
      size={useStyles(getSize)}
      renderCard={card => <ComingSoonCard {...card} todayKey={todayKey} />}
    />
  );
}

/** A series with the day of its premiere as a leaf of a calendar, and a bell. */
function ComingSoonCard({item, index, testID, onFocus, todayKey}: SeriesCardProps & {todayKey: string}) {
  const {t} = useTranslation();
  const {poster, bellIcon, ...styles} = useStyles(createStyles);
  const date = getKelvoranReleaseDateParts(item, useAppSelector(selectorLanguage));
  const {isReminded, toggleReminder, openSeries} = useKelvoranSeriesActions({
    series: item,
    place: PLACE,
    section: 'coming_soon',
    index,
    todayKey,
  });
  const Bell = isReminded ? KelvoranBellFilledIcon : KelvoranBellOutlineIcon;
  return (
    <View style={styles.card}>
      <View style={styles.date}>
        {date && (
          <>
            <CustomText
              text={date.day}
              type={EText.LargeTitle2Bold}
              color={index === 0 ? theme.textPrimary : theme.textInactiveGray}
            />
            <View style={styles.monthAndWeekday}>
              <CustomText text={date.month} type={EText.Caption5Bold} color={theme.textInactiveGray} />
              <CustomText text={date.weekday} type={EText.Caption5Bold} color={theme.textQuarternary} />
            </View>
          </>
        )}
      </View>
      <View>
        <PressableScale
          testID={testID}
          accessibilityLabel={item.name}
          activeScale={1}
          focusRingRadius={poster.borderRadius}
          focusRingOffset={0}
          onFocus={onFocus}
          onPress={openSeries}
        >
          <KelvoranPoster item={item} width={poster.width} height={poster.height} />
        </PressableScale>
        <View style={styles.bellPlace}>
          <PressableScale
            testID={testID?.replace(PLACE, `${PLACE}_bell`)}
            accessibilityLabel={t(isReminded ? 'reminderSetTitle' : 'remindMeSentenceCase')}
            accessibilityState={{selected: isReminded}}
            hitSlop={hitSlop(11, 11, 11, 11)}
            focusRingRadius={styles.bell.borderRadius}
            style={styles.bell}
            onPress={toggleReminder}
          >
            <Bell width={bellIcon.width} color={theme.iconPrimary} />
          </PressableScale>
        </View>
      </View>
      <CustomText text={item.name} type={EText.Caption4Medium} color={theme.textPrimary} numberOfLines={2} />
    </View>
  );
}

const getPosterSize = () => ({width: horizontalScale(108), height: horizontalScale(162)});
const getDateHeight = () => Math.max(verticalScale(34), fontSize(32));
const getGap = () => verticalScale(8);

function getSize() {
  const {width, height} = getPosterSize();
  return {
    width,
    height: getDateHeight() + height + fontSize(2 * 15) + 2 * getGap(),
    gap: horizontalScale(10),
  };
}

const createStyles = () => ({
  ...StyleSheet.create({
    card: {width: getPosterSize().width, gap: getGap()},
    date: {flexDirection: 'row', gap: horizontalScale(6), height: getDateHeight()},
    monthAndWeekday: {marginTop: fontSize(3)},
    bellPlace: {position: 'absolute', top: horizontalScale(4), right: horizontalScale(4)},
    bell: {
      alignItems: 'center',
      justifyContent: 'center',
      width: horizontalScale(26),
      height: horizontalScale(26),
      borderWidth: 1,
      borderColor: theme.borderMainTertiary,
      borderRadius: horizontalScale(13),
      backgroundColor: 'rgba(4, 4, 5, 0.6)',
    },
  }),
  bellIcon: {width: horizontalScale(14)},
  poster: {...getPosterSize(), borderRadius: getPosterRadius()},
});
