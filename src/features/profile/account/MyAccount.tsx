import {useEffect, useRef} from 'react';
import {useTranslation} from 'react-i18next';
import {StyleSheet} from 'react-native';
import type Animated from 'react-native-reanimated';

import {AnalyticsModule} from '#/analytics/AnalyticsModule';
import {verticalScale} from '#/core/scaling/scaling';
import {useAppSelector} from '#/core/store/hooks';
import {NewDeleteAccountModal} from '#/features/identity/account/NewDeleteAccountModal';
import {selectorLoggedIn} from '#/state/identity/authSelectors';
import {TitledScreen} from '#/ui/screens/TitledScreen';
import {type ModalHandle} from '#/ui/sheets/ModalHandle';
import {ScreenWithSheets} from '#/ui/sheets/ScreenWithSheets';
import {useStyles} from '#/ui/styles/useStyles';

import {AwardsAndWins} from '../awards/AwardsAndWins';
import {AWARDS_DATA} from '../awards/awardsData';
import {GetCaughtUp} from '../notifications/GetCaughtUp';
import {AboutThisAppSection} from './AboutThisAppSection';
import {Account} from './Account';
import {AppSettings} from './AppSettings';
import {DeleteAccountButton} from './DeleteAccountButton';
import {Support} from './Support';

/** Every switch that is the viewer's, and the ways out. */
export function MyAccount() {
  const {t} = useTranslation();
  const styles = useStyles(createStyles);
  const isSignedIn = useAppSelector(selectorLoggedIn);
  const deletion = useRef<ModalHandle>(null);
  const list = useRef<Animated.ScrollView>(null);
  const showEnd = () => list.current?.scrollToEnd({animated: true});

  useEffect(() => {
    AnalyticsModule.getInstance().logEvent('section_shown', {place: 'Me Tab', id: 'My Account'});
  }, []);
  return (
    <ScreenWithSheets sheets={isSignedIn && <NewDeleteAccountModal ref={deletion} />}>
      <TitledScreen
        ref={list}
        title={t('myAccount')}
        testID="my_account_screen"
        backButtonTestID="my_account_back_btn"
        contentStyle={styles.content}
      >
        <GetCaughtUp />
        <Account />
        <AppSettings />
        {AWARDS_DATA.length > 0 && <AwardsAndWins />}
        <Support />
        <AboutThisAppSection onFocus={showEnd} />
        {isSignedIn && <DeleteAccountButton onPress={() => deletion.current?.present()} onFocus={showEnd} />}
      </TitledScreen>
    </ScreenWithSheets>
  );
}

const createStyles = () => StyleSheet.create({content: {paddingBottom: verticalScale(16)}});
