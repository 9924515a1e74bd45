import {useTranslation} from 'react-i18next';
import {StyleSheet, View} from 'react-native';

import {EText} from '#/core/constants/enumerations/EText';
import {type RecommendedSeries} from '#/core/records/RecommendedSeries';
import {horizontalScale, moderateScale, verticalScale} from '#/core/scaling/scaling';
import {typography} from '#/core/scaling/typography';
import {PressableScale} from '#/ui/controls/PressableScale';
import {PosterImage} from '#/ui/media/PosterImage';
import {useStyles} from '#/ui/styles/useStyles';
import {CustomText} from '#/ui/text/CustomText';

import {KICKER_COLOR} from '../colors';

type Props = {series: readonly RecommendedSeries[]; activeIndex: number; onSelect: (index: number) => void};

export function OtherPicks({series, activeIndex, onSelect}: Props) {
  const {t} = useTranslation();
  const styles = useStyles(createStyles);
  return (
    <View style={styles.block}>
      <CustomText
        text={t('postPlayOtherPicks')}
        type={EText.Caption2SemiBold}
        color={KICKER_COLOR}
        addStyles={typography.textTransformUppercase}
      />
      <View style={styles.row}>
        {series.map(({videoId, name, coverUrl}, index) => (
          <PressableScale
            key={videoId}
            testID={`post_play_other_pick_${index}`}
            accessibilityLabel={name}
            accessibilityState={{selected: index === activeIndex}}
            focusRingRadius={styles.cover.borderRadius}
            onPress={() => onSelect(index)}
          >
            <PosterImage uri={coverUrl} style={[styles.cover, index === activeIndex && styles.active]} />
          </PressableScale>
        ))}
      </View>
    </View>
  );
}

const createStyles = () =>
  StyleSheet.create({
    block: {alignItems: 'center', gap: verticalScale(8)},
    row: {flexDirection: 'row', gap: horizontalScale(8)},
    cover: {
      width: (verticalScale(164) * 109) / 164,
      height: verticalScale(164),
      borderWidth: 1,
      borderColor: 'rgba(255, 255, 255, 0.12)',
      borderRadius: moderateScale(12),
      opacity: 0.45,
    },
    active: {borderWidth: 2, borderColor: 'rgba(255, 255, 255, 0.95)', opacity: 1},
  });
