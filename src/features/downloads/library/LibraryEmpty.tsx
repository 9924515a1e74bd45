/*
 * Fills the library when it has neither downloads nor suggestions, with a picture, a short text
 * and a button. A press on the button gives haptic feedback, logs the move, sets the current tab
 * in the store and then navigates. The content sits in a scroll view, so the button can still be
 * reached where the screen is too low for everything.
 */
import {useTranslation} from 'react-i18next';
import {ScrollView, StyleSheet} from 'react-native';

import {AnalyticsModule} from '#/analytics/AnalyticsModule';
import {DownloadGradientIcon} from '#/assets/pictures/DownloadGradientIcon';
import {EText} from '#/core/constants/enumerations/EText';
import {deviceHeight, horizontalScale, verticalScale} from '#/core/scaling/scaling';
import {useAppDispatch} from '#/core/store/hooks';
import {theme} from '#/core/theme/theme';
import {Navigation} from '#/navigation/Navigation';
import {Tabs} from '#/navigation/Navigators';
import {hapticFeedbackLight} from '#/platform/haptics/hapticFeedback';
import {setCurrentTab} from '#/state/app/appSlice';
import {Button} from '#/ui/controls/Button';
import {useDimensions} from '#/ui/dimensions/DimensionsContext';
import {useStyles} from '#/ui/styles/useStyles';
import {CustomText} from '#/ui/text/CustomText';

/** Leads to Home, where there is something to download. */
export function LibraryEmpty() {
  const {t} = useTranslation();
  const dispatch = useAppDispatch();
  const {isLargeScreen} = useDimensions();
  const styles = useStyles(createStyles);
  // Home is named for the event, the store and the navigator separately; change them together if
  // the button is to lead elsewhere.
  function browse() {
    hapticFeedbackLight();
    AnalyticsModule.getInstance().logEvent('section_shown', {place: 'my_download', id: 'Home'});
    dispatch(setCurrentTab('Home'));
    // The tab is a screen nested in the root route, so it is named in `params` and not as the
    // route itself.
    Navigation.navigate({routeName: Tabs.ROOT, params: {screen: Tabs.HOME}});
  }
  return (
    <ScrollView
      bounces={false}
      showsVerticalScrollIndicator={false}
      contentContainerStyle={styles.content}
      testID="download_library_empty"
    >
      <DownloadGradientIcon {...styles.picture} />
      <CustomText
        text={t('nothingDownloadedYet')}
        type={EText.CaptionMedium}
        color={theme.textTertiary}
        addStyles={styles.text}
      />
      <Button
        text={t('browseSeries')}
        type={EText.HeadlineBold}
        sizes={{width: 143, height: isLargeScreen ? 48 : 40}}
        testID="download_library_browse_btn"
        onPress={browse}
      />
    </ScrollView>
  );
}

/**
 * Computed from the device's height as well as its width: at a height of 400 the content starts 40
 * down and the picture is at most 240 wide. `picture` is spread into the icon as props.
 */
const createStyles = () =>
  StyleSheet.create({
    content: {
      alignItems: 'center',
      gap: verticalScale(16),
      paddingTop: 0.1 * deviceHeight,
      paddingBottom: verticalScale(24),
    },
    // A phone in landscape has to show the button as well.
    picture: {width: Math.min(horizontalScale(370), 0.6 * deviceHeight)},
    text: {width: '70%', textAlign: 'center'},
  });
