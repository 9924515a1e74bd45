import {useDeferredValue, useRef} from 'react';
import {useScrollToTop} from '@react-navigation/native';
import {StyleSheet} from 'react-native';
import Animated, {useAnimatedScrollHandler, useSharedValue} from 'react-native-reanimated';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {isTvSignInEnabled} from '#/analytics/remoteConfig/remoteConfigGetters';
import {horizontalScale, verticalScale} from '#/core/scaling/scaling';
import {useAppSelector} from '#/core/store/hooks';
import {NewSignInSuccessModal} from '#/features/identity/sheets/NewSignInSuccessModal';
import {Container} from '#/ui/controls/Container';
import {useNavigationBarInset} from '#/ui/dimensions/useNavigationBarInset';
import {useFocusRoom} from '#/ui/lists/useFocusRoom';
import {HeaderImageGradient} from '#/ui/media/HeaderImageGradient';
import {ScreenWithSheets} from '#/ui/sheets/ScreenWithSheets';
import {useStyles} from '#/ui/styles/useStyles';

import {ComingSoon} from '../comingSoon/ComingSoon';
import {DiscordCommunityBanner} from '../community/DiscordCommunityBanner';
import {MyList} from '../lists/MyList';
import {WatchHistory} from '../lists/WatchHistory';
import {LumvexaOnTv} from '../tv/LumvexaOnTv';
import {FindYourVibe} from '../vibe/FindYourVibe';
import {YourWeeklyTop} from '../weeklyTop/YourWeeklyTop';
import {ProfileListHeader} from './ProfileListHeader';
import {useSignInConfirmation} from './useSignInConfirmation';

/** Who the viewer is here, what they watched and saved, and what may come next. */
export function MeTab() {
  const {top} = useSafeAreaInsets();
  const {bottomInset} = useNavigationBarInset();
  const styles = useStyles(createStyles, top, bottomInset);
  const confirmation = useSignInConfirmation();
  const list = useRef<Animated.ScrollView>(null);
  useScrollToTop(list);
  const scrollY = useSharedValue(0);
  const handleScroll = useAnimatedScrollHandler(({contentOffset}) => {
    scrollY.value = contentOffset.y;
  });
  const focusRoom = useFocusRoom();
  // The configuration may come after the tab was drawn.
  const hasTvSignIn = useAppSelector(isTvSignInEnabled);
  // What lies below the window is built while the viewer sees the rest.
  const isOpen = useDeferredValue(true, false);
  return (
    <ScreenWithSheets sheets={<NewSignInSuccessModal ref={confirmation} />}>
      <Container paddingTop={0} testID="profile_screen">
        <HeaderImageGradient scrollY={scrollY} />
        <Animated.ScrollView
          ref={list}
          showsVerticalScrollIndicator={false}
          scrollEventThrottle={16}
          style={focusRoom.style}
          contentContainerStyle={styles.content}
          onScroll={handleScroll}
        >
          <ProfileListHeader />
          <WatchHistory />
          <MyList />
          {isOpen && (
            <>
              <YourWeeklyTop />
              <FindYourVibe />
              <ComingSoon />
              {hasTvSignIn && <LumvexaOnTv />}
              <DiscordCommunityBanner addStyles={styles.community} />
            </>
          )}
        </Animated.ScrollView>
      </Container>
    </ScreenWithSheets>
  );
}

const createStyles = (safeTop: number, bottomInset: number) =>
  StyleSheet.create({
    content: {
      paddingTop: Math.max(safeTop, 12) + verticalScale(16),
      paddingBottom: bottomInset + verticalScale(24),
    },
    community: {marginTop: verticalScale(24), marginHorizontal: horizontalScale(16)},
  });
