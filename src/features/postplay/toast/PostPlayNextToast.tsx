import {useState} from 'react';
import {useIsFocused} from '@react-navigation/native';
import {useTranslation} from 'react-i18next';
import {StyleSheet, View} from 'react-native';

import {EText} from '#/core/constants/enumerations/EText';
import {type PlayerRouteParams} from '#/core/records/PlayerRouteParams';
import {type PostPlayCard} from '#/core/records/PostPlayCard';
import {CONTROL_MAX_WIDTH} from '#/core/scaling/layoutConstants';
import {horizontalScale, moderateScale, verticalScale} from '#/core/scaling/scaling';
import {useAppSelector} from '#/core/store/hooks';
import {theme} from '#/core/theme/theme';
import {Navigation} from '#/navigation/Navigation';
import {Series} from '#/navigation/Navigators';
import {selectorIsCovered} from '#/state/app/layers';
import {PressableScale} from '#/ui/controls/PressableScale';
import {PosterImage} from '#/ui/media/PosterImage';
import {useStyles} from '#/ui/styles/useStyles';
import {CustomText} from '#/ui/text/CustomText';

import {useCountdown} from '../useCountdown';
import {PlayerToast} from './PlayerToast';

const SHOWS_FOR_MS = 5_000;
const selectIsCovered = selectorIsCovered('player');

/** A series that began by itself may not be the right one: the other cards are a tap away. */
export function PostPlayNextToast({route: {postPlayCard}}: {route: PlayerRouteParams}) {
  const [isOver, setIsOver] = useState(false);
  return postPlayCard && !isOver && <Toast card={postPlayCard} onEnd={() => setIsOver(true)} />;
}

function Toast({card, onEnd}: {card: PostPlayCard; onEnd: () => void}) {
  const {t} = useTranslation();
  const styles = useStyles(createStyles);
  const isCovered = useAppSelector(selectIsCovered);
  const isFocused = useIsFocused();
  const progress = useCountdown({durationMs: SHOWS_FOR_MS, isPaused: isCovered || !isFocused, onEnd});
  function showCards() {
    const {finishedSeries: series, lastEpisodeId, place} = card;
    Navigation.replace({
      routeName: Series.POST_PLAY,
      params: {series, lastEpisodeId, place, postPlayCard: card},
    });
  }
  return (
    <PlayerToast testID="post_play_next_toast" progress={progress} style={styles.toast}>
      <PosterImage uri={card.nextCoverUrl} style={styles.picture} />
      <View style={styles.texts}>
        <CustomText
          text={t('postPlayNotThisOne')}
          type={EText.Caption2Medium}
          color={theme.textWhite80}
          numberOfLines={2}
        />
        <CustomText
          text={card.recommendations[card.nextIndex]?.name}
          type={EText.SubHeadSemiBold}
          color={theme.textOnColor}
          numberOfLines={1}
        />
      </View>
      <PressableScale
        testID="post_play_next_toast_btn"
        accessibilityLabel={t('postPlayMorePicks')}
        focusRingRadius={100}
        style={styles.button}
        onPress={showCards}
      >
        <CustomText text={t('postPlayMorePicks')} type={EText.Caption2SemiBold} color={theme.textOnColor} />
      </PressableScale>
    </PlayerToast>
  );
}

const createStyles = () =>
  StyleSheet.create({
    toast: {
      width: '100%',
      maxWidth: CONTROL_MAX_WIDTH,
      minHeight: verticalScale(60),
      flexDirection: 'row',
      gap: horizontalScale(12),
      padding: horizontalScale(8),
      borderRadius: moderateScale(14),
      backgroundColor: theme.bgSecondary,
    },
    picture: {width: moderateScale(40), height: moderateScale(40), borderRadius: moderateScale(8)},
    texts: {flex: 1, gap: verticalScale(2)},
    button: {
      paddingVertical: verticalScale(6),
      paddingHorizontal: horizontalScale(12),
      borderRadius: 100,
      backgroundColor: theme.bgOverlayPrimaryWhite,
    },
  });
