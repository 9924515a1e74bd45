import {useEffect, useRef} from 'react';
import {useTranslation} from 'react-i18next';
import {StyleSheet} from 'react-native';
import Animated, {useAnimatedScrollHandler, useSharedValue} from 'react-native-reanimated';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {AnalyticsModule} from '#/analytics/AnalyticsModule';
import {ADAPTIVE_MAX_WIDTH} from '#/core/scaling/layoutConstants';
import {horizontalScale, verticalScale} from '#/core/scaling/scaling';
import {useAppSelector} from '#/core/store/hooks';
import {NewDeleteAccountModal} from '#/features/identity/account/NewDeleteAccountModal';
import {ScreenWithSheets} from '#/features/identity/sheets/ScreenWithSheets';
import {type SheetHandle} from '#/features/identity/sheets/SheetHandle';
import {selectorLoggedIn} from '#/state/identity/authSelectors';
import {selectorUser} from '#/state/profile/userSelectors';
import {Container} from '#/ui/controls/Container';
import {useFocusRoom} from '#/ui/lists/useFocusRoom';
import {HeaderNavWithBlurLinearGradient} from '#/ui/media/HeaderNavWithBlurLinearGradient';
import {useStyles} from '#/ui/styles/useStyles';

import {AwardsAndWins} from '../awards/AwardsAndWins';
import {GetCaughtUp} from '../notifications/GetCaughtUp';
import {AboutThisAppSection} from './AboutThisAppSection';
import {Account} from './Account';
import {AppSettings} from './AppSettings';
import {DeleteAccountButton} from './DeleteAccountButton';
import {Support} from './Support';

/** Every switch that is the viewer's, and the ways out. */
export function MyAccount() {
  const {t} = useTranslation();
  const {top, bottom} = useSafeAreaInsets();
  const {headerHeight, content} = useStyles(createStyles, top, bottom);
  const isSignedIn = useAppSelector(selectorLoggedIn);
  const userId = useAppSelector(selectorUser)?.userId;
  const deletion = useRef<SheetHandle>(null);
  const list = useRef<Animated.ScrollView>(null);
  const scrollY = useSharedValue(0);
  const handleScroll = useAnimatedScrollHandler(({contentOffset}) => {
    scrollY.value = contentOffset.y;
  });
  const focusRoom = useFocusRoom(headerHeight);
  const showEnd = () => list.current?.scrollToEnd({animated: true});

  useEffect(() => {
    AnalyticsModule.getInstance().logEvent('section_shown', {place: 'Me Tab', id: 'My Account'});
  }, []);
  return (
    <ScreenWithSheets sheets={isSignedIn && <NewDeleteAccountModal ref={deletion} userId={userId} />}>
      <Container paddingTop={0} testID="my_account_screen">
        <HeaderNavWithBlurLinearGradient
          title={t('myAccount')}
          scrollY={scrollY}
          shouldCutHeader
          backButtonTestID="my_account_back_btn"
          onPress={() => list.current?.scrollTo({y: 0, animated: true})}
        />
        <Animated.ScrollView
          ref={list}
          showsVerticalScrollIndicator={false}
          scrollEventThrottle={16}
          keyboardShouldPersistTaps="handled"
          style={focusRoom.style}
          contentContainerStyle={content}
          onScroll={handleScroll}
        >
          <GetCaughtUp />
          <Account />
          <AppSettings />
          <AwardsAndWins />
          <Support />
          <AboutThisAppSection onFocus={showEnd} />
          {isSignedIn && <DeleteAccountButton onPress={() => deletion.current?.onOpen()} onFocus={showEnd} />}
        </Animated.ScrollView>
      </Container>
    </ScreenWithSheets>
  );
}

const createStyles = (safeTop: number, safeBottom: number) => {
  const headerHeight = safeTop + verticalScale(56);
  return {
    headerHeight,
    ...StyleSheet.create({
      content: {
        width: '100%',
        maxWidth: horizontalScale(ADAPTIVE_MAX_WIDTH),
        alignSelf: 'center',
        paddingTop: headerHeight,
        paddingBottom: safeBottom + verticalScale(16),
      },
    }),
  };
};
