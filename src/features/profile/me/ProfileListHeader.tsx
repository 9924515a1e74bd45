import {StyleSheet, View} from 'react-native';

import {isVideoDownloadEnabled} from '#/analytics/remoteConfig/remoteConfigGetters';
import {AudioLanguageIcon} from '#/assets/icons/AudioLanguageIcon';
import {DownloadEpisodesIcon} from '#/assets/icons/DownloadEpisodesIcon';
import {ADAPTIVE_MAX_WIDTH} from '#/core/scaling/layoutConstants';
import {horizontalScale, verticalScale} from '#/core/scaling/scaling';
import {useAppSelector} from '#/core/store/hooks';
import {Navigation} from '#/navigation/Navigation';
import {Modal} from '#/navigation/Navigators';
import {useDimensions} from '#/ui/dimensions/DimensionsContext';
import {useStyles} from '#/ui/styles/useStyles';

import {ExclusiveTeaserBanner} from './ExclusiveTeaserBanner';
import {ProfileHeader} from './ProfileHeader';
import {ProfileQuickActionButton} from './ProfileQuickActionButton';

/** What stands above the sections. */
export function ProfileListHeader() {
  const {isLargeScreen} = useDimensions();
  const styles = useStyles(createStyles);
  const hasDownloads = useAppSelector(isVideoDownloadEnabled);
  return (
    <View style={isLargeScreen && styles.column}>
      <ProfileHeader />
      <View style={styles.actions}>
        {hasDownloads && (
          <ProfileQuickActionButton
            textKey="downloads"
            icon={DownloadEpisodesIcon}
            onPress={() =>
              Navigation.navigate({routeName: Modal.DOWNLOAD_LIBRARY, params: {place: 'Me Tab'}})
            }
          />
        )}
        <ProfileQuickActionButton
          textKey="language"
          icon={AudioLanguageIcon}
          onPress={() => Navigation.navigate({routeName: Modal.LANGUAGE})}
        />
      </View>
      <ExclusiveTeaserBanner />
    </View>
  );
}

const createStyles = () =>
  StyleSheet.create({
    column: {width: '100%', maxWidth: horizontalScale(ADAPTIVE_MAX_WIDTH), alignSelf: 'center'},
    actions: {
      flexDirection: 'row',
      marginVertical: verticalScale(12),
      marginHorizontal: horizontalScale(16),
    },
  });
