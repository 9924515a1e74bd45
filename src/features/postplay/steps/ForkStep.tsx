import {useEffect, useEffectEvent} from 'react';
import {useTranslation} from 'react-i18next';
import {StyleSheet} from 'react-native';

import {EText} from '#/core/constants/enumerations/EText';
import {verticalScale} from '#/core/scaling/scaling';
import {theme} from '#/core/theme/theme';
import {Button} from '#/ui/controls/Button';
import {useStyles} from '#/ui/styles/useStyles';
import {CustomText} from '#/ui/text/CustomText';

import {SUBTITLE_COLOR} from '../colors';
import {logForkShown} from '../flow/postPlayEvents';
import {type PostPlayFlow} from '../flow/usePostPlayFlow';
import {GlowBackground} from '../picture/GlowBackground';
import {ForkCarousel} from './ForkCarousel';
import {StepHeader} from './StepHeader';
import {StepScreen} from './StepScreen';

const MAX_POSTERS = 8;

/** More of the same, or something else? */
export function ForkStep({flow}: {flow: PostPlayFlow}) {
  const {t} = useTranslation();
  const styles = useStyles(createStyles);
  const reportShown = useEffectEvent(() => logForkShown(flow.branch));
  useEffect(() => reportShown(), []);
  const posters = flow.recommendations.slice(0, MAX_POSTERS).map(({coverUrl}) => coverUrl);
  const leave = () => flow.skip('back');
  return (
    <StepScreen
      testID="post_play_fork"
      background={<GlowBackground look="still" />}
      header={<StepHeader testIDPrefix="post_play_fork" onBack={leave} onSkip={() => flow.skip('not_now')} />}
      footer={[
        <Button
          key="more"
          testID="post_play_fork_more_like_that"
          text={t('postPlayMoreLikeThat')}
          type={EText.Title4BoldSecondary}
          onPress={flow.chooseMoreLikeThat}
        />,
        <Button
          key="else"
          testID="post_play_fork_something_else"
          text={t('postPlayShowSomethingElse')}
          type={EText.Title4BoldSecondary}
          btnColor="transparent"
          addStyles={styles.outlined}
          onPress={flow.chooseSomethingElse}
        />,
      ]}
      onBack={leave}
    >
      <ForkCarousel posterUris={posters} />
      <CustomText
        text={t('postPlayForkTitle')}
        type={EText.Title1Bold}
        color={theme.textOnColor}
        addStyles={styles.title}
      />
      <CustomText
        text={t('postPlayForkSubtitle')}
        type={EText.SubHeadBold}
        color={SUBTITLE_COLOR}
        addStyles={styles.subtitle}
      />
    </StepScreen>
  );
}

const createStyles = () =>
  StyleSheet.create({
    title: {marginTop: verticalScale(28), textAlign: 'center'},
    subtitle: {marginTop: verticalScale(12), textAlign: 'center'},
    outlined: {borderWidth: 1, borderColor: '#494B57'},
  });
