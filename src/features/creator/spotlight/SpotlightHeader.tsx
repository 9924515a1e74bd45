import {useTranslation} from 'react-i18next';
import {StyleSheet, View} from 'react-native';

import {KelvoranLogo} from '#/assets/icons/KelvoranLogo';
import {RightArrowIcon} from '#/assets/icons/RightArrowIcon';
import {EText} from '#/core/constants/enumerations/EText';
import {horizontalScale, verticalScale} from '#/core/scaling/scaling';
import {dispatch} from '#/core/store/appStore';
import {theme} from '#/core/theme/theme';
import {Navigation} from '#/navigation/Navigation';
import {Home, Tabs} from '#/navigation/Navigators';
import {setKelvoranTabEntryPlace} from '#/state/creator/kelvoranSlice';
import {hitSlop} from '#/ui/controls/hitSlop';
import {PressableScale} from '#/ui/controls/PressableScale';
import {useLayoutScale} from '#/ui/styles/useLayoutScale';
import {useStyles} from '#/ui/styles/useStyles';
import {CustomText} from '#/ui/text/CustomText';

import {KELVORAN_TAB_ENTRY_PLACE} from '../series/kelvoranPlaces';

function openChannel() {
  dispatch(setKelvoranTabEntryPlace(KELVORAN_TAB_ENTRY_PLACE.popularBlock));
  const params = {screen: Tabs.HOME, params: {screen: Home.KELVORAN}};
  Navigation.navigate({routeName: Tabs.ROOT, params});
}

export function SpotlightHeader() {
  const {t} = useTranslation();
  const styles = useStyles(createStyles);
  const {horizontal} = useLayoutScale();
  return (
    <View style={styles.header}>
      <KelvoranLogo width={93 * horizontal} height={26 * horizontal} />
      <PressableScale
        testID="kelvoran_spotlight_see_all"
        accessibilityLabel={t('openKelvoranChannel')}
        hitSlop={hitSlop(16, 16, 12, 12)}
        style={styles.seeAll}
        onPress={openChannel}
      >
        <CustomText text={t('seeAll')} type={EText.SubHeadSemiBold} color={theme.textSecondary} />
        <RightArrowIcon width={16} color={theme.iconSecondary} />
      </PressableScale>
    </View>
  );
}

const createStyles = () =>
  StyleSheet.create({
    header: {
      flexDirection: 'row',
      alignItems: 'flex-end',
      justifyContent: 'space-between',
      alignSelf: 'stretch',
      marginBottom: verticalScale(7),
      paddingHorizontal: horizontalScale(16),
    },
    seeAll: {flexDirection: 'row', alignItems: 'center', gap: 2},
  });
