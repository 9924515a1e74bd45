import {useTranslation} from 'react-i18next';
import {StyleSheet, View} from 'react-native';

import {ProfileSectionsTvIcon} from '#/assets/icons/ProfileSectionsTvIcon';
import {EText} from '#/core/constants/enumerations/EText';
import {ADAPTIVE_MAX_WIDTH} from '#/core/scaling/layoutConstants';
import {horizontalScale} from '#/core/scaling/scaling';
import {useColorTheme} from '#/core/theme/useColorTheme';
import {Navigation} from '#/navigation/Navigation';
import {Modal} from '#/navigation/Navigators';
import {PressableScale} from '#/ui/controls/PressableScale';
import {ViewWithInnerBorder} from '#/ui/effects/ViewWithInnerBorder';
import {useStyles} from '#/ui/styles/useStyles';
import {CustomText} from '#/ui/text/CustomText';

import {ProfileSectionHeader} from '../me/ProfileSectionHeader';
import {LumvexaOnTvBanner} from './LumvexaOnTvBanner';

/** The way to sign a TV in. */
export function LumvexaOnTv() {
  const {t} = useTranslation();
  const {theme} = useColorTheme();
  const styles = useStyles(createStyles);
  return (
    <View>
      <ProfileSectionHeader title="lumvexaOnTv" icon={ProfileSectionsTvIcon} />
      <View style={styles.inset}>
        <PressableScale
          testID="lumvexa_on_tv_banner"
          accessibilityLabel={t('lumvexaOnTv')}
          style={styles.card}
          onPress={() => Navigation.navigate({routeName: Modal.TV_SIGN_IN})}
        >
          <ViewWithInnerBorder borderColor={theme.borderMainTertiary} borderRadius={8} style={styles.picture}>
            <LumvexaOnTvBanner />
          </ViewWithInnerBorder>
          <View style={[styles.pill, {backgroundColor: theme.btnAccent}]}>
            <CustomText
              text={t('tryNow')}
              type={EText.SubHeadBold}
              color={theme.textOnColor}
              numberOfLines={1}
            />
          </View>
        </PressableScale>
      </View>
    </View>
  );
}

const createStyles = () =>
  StyleSheet.create({
    inset: {paddingHorizontal: horizontalScale(16)},
    card: {
      width: '100%',
      maxWidth: horizontalScale(ADAPTIVE_MAX_WIDTH),
      aspectRatio: 343 / 228,
      borderRadius: 8,
      overflow: 'hidden',
    },
    picture: {...StyleSheet.absoluteFill},
    pill: {
      position: 'absolute',
      right: 16,
      bottom: 17,
      justifyContent: 'center',
      height: 32,
      paddingHorizontal: 16,
      borderRadius: 16,
    },
  });
