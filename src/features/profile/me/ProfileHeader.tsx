import {useTranslation} from 'react-i18next';
import {StyleSheet, View} from 'react-native';

import {AnalyticsModule} from '#/analytics/AnalyticsModule';
import {CopyIcon} from '#/assets/icons/CopyIcon';
import {LogInIcon} from '#/assets/icons/LogInIcon';
import {ProfileSettingsIcon} from '#/assets/icons/ProfileSettingsIcon';
import {EText} from '#/core/constants/enumerations/EText';
import {horizontalScale, verticalScale} from '#/core/scaling/scaling';
import {useAppSelector} from '#/core/store/hooks';
import {useColorTheme} from '#/core/theme/useColorTheme';
import {Navigation} from '#/navigation/Navigation';
import {Login, Modal} from '#/navigation/Navigators';
import {selectorLoggedIn} from '#/state/identity/authSelectors';
import {selectorUser} from '#/state/profile/userSelectors';
import {Button} from '#/ui/controls/Button';
import {PressableScale} from '#/ui/controls/PressableScale';
import {useDimensions} from '#/ui/dimensions/DimensionsContext';
import {useStyles} from '#/ui/styles/useStyles';
import {CustomText} from '#/ui/text/CustomText';
import {copyText} from '#/ui/toasts/copyText';

import {ProfileAvatar} from '../avatar/ProfileAvatar';
import {ProfileName} from './ProfileName';

function openCustomizeProfile() {
  AnalyticsModule.getInstance().logEvent('settings_list_item_pressed', {
    place: 'Me Tab',
    item: 'Customize Profile',
  });
  Navigation.navigate({routeName: Modal.CUSTOMIZE_PROFILE});
}

/** Who the viewer is here, and the ways to change it. */
export function ProfileHeader() {
  const {theme} = useColorTheme();
  const styles = useStyles(createStyles);
  const isSignedIn = useAppSelector(selectorLoggedIn);
  return (
    <View style={styles.block}>
      <PressableScale
        testID="profile_settings_btn"
        accessibilityLabel="profile_settings_btn"
        hitSlop={16}
        style={styles.settings}
        onPress={() => Navigation.navigate({routeName: Modal.MY_ACCOUNT})}
      >
        <ProfileSettingsIcon width={styles.settingsIcon.width} color={theme.iconPrimary} />
      </PressableScale>
      <View style={styles.row}>
        <PressableScale
          testID="profile_avatar_btn"
          accessibilityLabel="profile_avatar_btn"
          focusRingRadius={12}
          onPress={openCustomizeProfile}
        >
          <ProfileAvatar />
        </PressableScale>
        <View style={styles.texts}>
          <View style={styles.nameLine}>
            <View style={styles.name}>
              <ProfileName onPress={openCustomizeProfile} />
            </View>
            {!isSignedIn && <LogInButton />}
          </View>
          <UserIdLine />
        </View>
      </View>
    </View>
  );
}

function LogInButton() {
  const {t} = useTranslation();
  const {theme} = useColorTheme();
  const {isLargeScreen} = useDimensions();
  const styles = useStyles(createStyles);
  return (
    <Button
      text={t('signIn')}
      type={EText.SubHeadBold}
      textColor={theme.textPrimary}
      btnColor="transparent"
      sizes={{height: isLargeScreen ? 48 : 32}}
      hitSlop={6}
      icon={<LogInIcon width={20} color={theme.iconPrimary} />}
      addStyles={[styles.logIn, {borderColor: theme.borderGray80}]}
      enableHapticFeedback
      testID="profile_login_btn"
      onPress={() => Navigation.navigate({routeName: Login.ROOT, params: {screen: Login.SIGN_IN}})}
    />
  );
}

/** The support asks for it. */
function UserIdLine() {
  const {t} = useTranslation();
  const {theme} = useColorTheme();
  const styles = useStyles(createStyles);
  const userId = useAppSelector(selectorUser)?.userId;
  if (!userId) return null;
  const text = `${t('ID')}: ${userId}`;
  return (
    <PressableScale
      testID="profile_user_id_copy_btn"
      accessibilityLabel={text}
      hitSlop={8}
      style={styles.idLine}
      onPress={() => void copyText(userId, 'copiedToClipboard', {position: 'bottom'})}
    >
      <CustomText
        text={text}
        type={EText.Caption4Medium}
        color={theme.textInactiveGray}
        numberOfLines={1}
        addStyles={styles.id}
      />
      <CopyIcon width={14} color={theme.textInactiveGray} />
    </PressableScale>
  );
}

const createStyles = () =>
  StyleSheet.create({
    block: {paddingHorizontal: horizontalScale(16)},
    settings: {alignSelf: 'flex-end'},
    settingsIcon: {width: horizontalScale(24)},
    row: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: horizontalScale(16),
      marginTop: verticalScale(16),
    },
    texts: {flex: 1, gap: verticalScale(6)},
    nameLine: {flexDirection: 'row', alignItems: 'center', gap: horizontalScale(8)},
    name: {flex: 1, alignItems: 'flex-start'},
    logIn: {minWidth: horizontalScale(106), borderWidth: 1},
    idLine: {flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start', gap: 6, maxWidth: '100%'},
    id: {flexShrink: 1},
  });
