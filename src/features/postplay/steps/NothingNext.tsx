import {useEffect, useEffectEvent} from 'react';
import {useTranslation} from 'react-i18next';
import {StyleSheet} from 'react-native';

import {WifiOffIcon} from '#/assets/icons/WifiOffIcon';
import {EText} from '#/core/constants/enumerations/EText';
import {waitForNetwork} from '#/core/network/waitForNetwork';
import {verticalScale} from '#/core/scaling/scaling';
import {theme} from '#/core/theme/theme';
import {leavePlayer} from '#/features/playback/exit/leavePlayer';
import {Button} from '#/ui/controls/Button';
import {useStyles} from '#/ui/styles/useStyles';
import {CustomText} from '#/ui/text/CustomText';

import {SUBTITLE_COLOR} from '../colors';
import {type PostPlayFlow} from '../flow/usePostPlayFlow';
import {CoverBackdrop} from '../picture/CoverBackdrop';
import {StepScreen} from './StepScreen';

const TEXTS = {
  all_watched: {title: 'postPlayAllWatchedTitle', text: 'postPlayAllWatchedText'},
  no_recs: {title: 'postPlayNothingTitle', text: 'postPlayNothingText'},
  request_failed: {title: 'postPlayFailedTitle', text: 'postPlayFailedText'},
  offline: {title: 'postPlayOfflineTitle', text: 'postPlayOfflineText'},
} as const;

type Props = {flow: PostPlayFlow; reason: keyof typeof TEXTS};

/** There is nothing to offer, for now or at all: the way on leads back to where the viewer came from. */
export function NothingNext({flow, reason}: Props) {
  const {t} = useTranslation();
  const styles = useStyles(createStyles);
  const canRetry = reason === 'request_failed' || reason === 'offline';
  const reload = useEffectEvent(() => void flow.reload());
  useEffect(() => (reason === 'offline' ? waitForNetwork(() => reload()) : undefined), [reason]);
  const {title, text} = TEXTS[reason];
  return (
    <StepScreen
      testID={`post_play_${reason}`}
      background={<CoverBackdrop uri={flow.series.coverUrl} />}
      footer={[
        canRetry && (
          <Button
            key="retry"
            testID="post_play_retry"
            text={t('tryAgain')}
            onPress={() => void flow.reload()}
          />
        ),
        <Button
          key="leave"
          testID="post_play_leave"
          text={t('postPlayBrowse')}
          btnColor={canRetry ? theme.btnSecondary : theme.btnAccent}
          onPress={leavePlayer}
        />,
      ]}
      onBack={leavePlayer}
    >
      {reason === 'offline' && <WifiOffIcon width={48} color={theme.iconTertiary} />}
      <CustomText
        role="heading"
        text={t(title)}
        type={EText.LargeTitle2Bold}
        color={theme.textOnColor}
        addStyles={styles.text}
      />
      <CustomText text={t(text)} type={EText.SubHeadMedium} color={SUBTITLE_COLOR} addStyles={styles.text} />
    </StepScreen>
  );
}

const createStyles = () => StyleSheet.create({text: {marginTop: verticalScale(16), textAlign: 'center'}});
