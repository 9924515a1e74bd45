import {useTranslation} from 'react-i18next';
import {StyleSheet, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {SearchIcon} from '#/assets/icons/SearchIcon';
import {horizontalScale, verticalScale} from '#/core/scaling/scaling';
import {theme} from '#/core/theme/theme';
import {type CellLayerProps} from '#/features/player/cell/CellLayer';
import {iconShadow} from '#/features/player/controls/iconShadow';
import {Navigation} from '#/navigation/Navigation';
import {Modal} from '#/navigation/Navigators';
import {PressableScale} from '#/ui/controls/PressableScale';
import {SoundButton} from '#/ui/controls/SoundButton';
import {useStyles} from '#/ui/styles/useStyles';

const goToSearch = () => Navigation.navigate({routeName: Modal.SEARCH, params: {place: 'Explore'}});

/** The way to search, and to the sound where the browser has refused it. */
export function ExploreFeedHeader({controls: {isSilent, setPaused}}: CellLayerProps) {
  const {t} = useTranslation();
  const styles = useStyles(createStyles, useSafeAreaInsets().top);
  return (
    <View style={styles.row}>
      {isSilent && (
        <SoundButton
          testID="explore_sound_btn"
          isMuted
          look="refresh"
          addStyles={[styles.sound, iconShadow]}
          onPress={() => setPaused(false)}
        />
      )}
      <PressableScale
        testID="explore_search_btn"
        accessibilityLabel={t('searchSeries')}
        focusRingRadius={12}
        hitSlop={{left: 16, right: 16, top: 12, bottom: 12}}
        style={iconShadow}
        onPress={goToSearch}
      >
        <SearchIcon width={styles.icon.width} color={theme.iconOnColor} />
      </PressableScale>
    </View>
  );
}

const createStyles = (insetTop: number) =>
  StyleSheet.create({
    row: {
      position: 'absolute',
      top: insetTop + verticalScale(16),
      left: horizontalScale(16),
      right: horizontalScale(16),
      flexDirection: 'row',
      justifyContent: 'flex-end',
      pointerEvents: 'box-none',
    },
    sound: {marginRight: 'auto'},
    icon: {width: horizontalScale(24)},
  });
