import {StyleSheet, View} from 'react-native';
import {useTranslation} from 'react-i18next';
import Animated, {FadeIn, SlideInDown} from 'react-native-reanimated';
import {type EdgeInsets, useSafeAreaInsets} from 'react-native-safe-area-context';

import {EText} from '#/core/constants/enumerations/EText';
import {CONTROL_MAX_WIDTH, MOVIE_SHEET_RADIUS, MOVIE_SHEET_WIDTH} from '#/core/scaling/layoutConstants';
import {horizontalScale, moderateScale, verticalScale} from '#/core/scaling/scaling';
import {useColorTheme} from '#/core/theme/useColorTheme';
import {isNetworkErrorType} from '#/features/playback/load/loadPolicy';
import {type VideoErrorType} from '#/platform/video/VideoFailure';
import {Button} from '#/ui/controls/Button';
import {useDimensions} from '#/ui/dimensions/DimensionsContext';
import {durations} from '#/ui/motion/motion';
import {radii, spacing} from '#/ui/styles/spacing';
import {useStyles} from '#/ui/styles/useStyles';
import {CustomText} from '#/ui/text/CustomText';

import {LoadErrorPicture} from './LoadErrorPicture';

type Props = {type: VideoErrorType; onRetry: () => void; onLeave: () => void};

/** Over a player that gave up: says why, and offers another try. */
export function PlayerLoadError({type, onRetry, onLeave}: Props) {
  const {t} = useTranslation();
  const {theme} = useColorTheme();
  const isCard = useDimensions().isLandscape;
  const styles = useStyles(createStyles, isCard, useSafeAreaInsets());
  const isOffline = isNetworkErrorType(type);
  const action = isCard && styles.sharedRow;
  return (
    <View style={styles.layer} testID="player_load_error">
      <Animated.View
        entering={FadeIn.duration(durations.standard)}
        style={[styles.backdrop, {backgroundColor: theme.bgPlayerPrimary}]}
      />
      <Animated.View
        entering={SlideInDown.duration(durations.slow)}
        role="alert"
        style={[styles.sheet, {backgroundColor: theme.bgModalPrimary, borderColor: theme.borderWhite10}]}
      >
        <View style={styles.picture}>
          <LoadErrorPicture width={styles.picture.width} />
        </View>
        <View style={styles.content}>
          <CustomText
            text={t(isOffline ? 'playerOffline' : 'episodeCannotLoad')}
            type={EText.Title1Bold}
            color={theme.textPrimary}
            addStyles={styles.text}
          />
          <CustomText
            text={t(isOffline ? 'playerOfflineMessage' : 'episodeCannotLoadMessage')}
            type={EText.SubHeadRegular}
            color={theme.textSecondary}
            addStyles={styles.text}
          />
          <View style={styles.actions}>
            <Button
              testID="player_load_error_retry_btn"
              text={t('tryAgain')}
              addStyles={action}
              onPress={onRetry}
            />
            <Button
              testID="player_load_error_leave_btn"
              text={t('leavePlayer')}
              btnColor={theme.btnSecondary}
              addStyles={action}
              onPress={onLeave}
            />
          </View>
        </View>
      </Animated.View>
    </View>
  );
}

function createStyles(isCard: boolean, {bottom}: EdgeInsets) {
  const pictureSize = verticalScale(120);
  const radius = isCard ? MOVIE_SHEET_RADIUS : moderateScale(radii.sheet);
  return StyleSheet.create({
    layer: {...StyleSheet.absoluteFill, justifyContent: 'flex-end', alignItems: 'center'},
    backdrop: {...StyleSheet.absoluteFill, opacity: 0.75},
    sheet: {
      width: isCard ? MOVIE_SHEET_WIDTH : '100%',
      paddingTop: verticalScale(72),
      paddingBottom: bottom + verticalScale(spacing.large),
      paddingHorizontal: horizontalScale(spacing.large),
      alignItems: 'center',
      borderTopLeftRadius: radius,
      borderTopRightRadius: radius,
      borderTopWidth: 1,
      ...(isCard && {borderLeftWidth: 1, borderRightWidth: 1}),
    },
    picture: {position: 'absolute', top: -pictureSize / 2, width: pictureSize, height: pictureSize},
    content: {width: '100%', maxWidth: CONTROL_MAX_WIDTH, gap: verticalScale(spacing.small)},
    text: {textAlign: 'center'},
    actions: {
      flexDirection: isCard ? 'row' : 'column',
      alignItems: 'center',
      gap: moderateScale(spacing.medium),
      marginTop: verticalScale(spacing.large),
    },
    sharedRow: {flex: 1},
  });
}
