import {useTranslation} from 'react-i18next';
import {StyleSheet, View} from 'react-native';

import {PlayIconBanner} from '#/assets/icons/PlayIconBanner';
import {EText} from '#/core/constants/enumerations/EText';
import {type RecommendedSeries} from '#/core/records/RecommendedSeries';
import {horizontalScale, verticalScale} from '#/core/scaling/scaling';
import {theme} from '#/core/theme/theme';
import {Button} from '#/ui/controls/Button';
import {formatNumber} from '#/ui/format/formatNumber';
import {useStyles} from '#/ui/styles/useStyles';
import {CustomText} from '#/ui/text/CustomText';

import {SUBTITLE_COLOR} from '../colors';
import {MyListDiscButton} from '../MyListDiscButton';
import {StarRating} from './StarRating';

type Props = {series: RecommendedSeries; place: string; onPlay: () => void; onMyList: () => void};

/** What speaks for a series, and the way into it. */
export function RecommendationInfo({series, place, onPlay, onMyList}: Props) {
  const {t} = useTranslation();
  const styles = useStyles(createStyles);
  const {rating = 0, likes} = series;
  const facts = [
    rating > 0 && rating.toFixed(1),
    likes && t('postPlayLovedByViewers', {0: formatNumber(likes)}),
  ];
  const line = facts.filter(Boolean).join(' · ');
  return (
    <View style={styles.info}>
      {line !== '' && (
        <View style={styles.facts}>
          {rating > 0 && <StarRating starsCount={rating} />}
          <CustomText text={line} type={EText.CaptionMedium} color={SUBTITLE_COLOR} numberOfLines={1} />
        </View>
      )}
      <View style={styles.actions}>
        <Button
          testID="post_play_play_series"
          text={t('postPlayPlaySeries')}
          icon={<PlayIconBanner width={16} />}
          btnColor={theme.bgAccent}
          addStyles={styles.play}
          onPress={onPlay}
        />
        <MyListDiscButton series={series} place={place} onPress={onMyList} />
      </View>
    </View>
  );
}

const createStyles = () =>
  StyleSheet.create({
    info: {width: '100%', maxWidth: horizontalScale(343), gap: verticalScale(16)},
    facts: {alignItems: 'center', gap: verticalScale(5)},
    actions: {flexDirection: 'row', alignItems: 'center', gap: horizontalScale(20)},
    // As high as the disc beside it.
    play: {flex: 1, height: horizontalScale(48)},
  });
