import {useTranslation} from 'react-i18next';
import {StyleSheet, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {PlayerShareIcon} from '#/assets/icons/PlayerShareIcon';
import {SavedActiveIcon} from '#/assets/icons/SavedActiveIcon';
import {SavedInactiveIcon} from '#/assets/icons/SavedInactiveIcon';
import {EGlobalModals} from '#/core/constants/enumerations/EGlobalModals';
import {EText} from '#/core/constants/enumerations/EText';
import {horizontalScale, moderateScale, verticalScale} from '#/core/scaling/scaling';
import {useAppDispatch, useAppSelector} from '#/core/store/hooks';
import {theme} from '#/core/theme/theme';
import {useSeriesBookmark} from '#/features/library/myList/useSeriesBookmark';
import {ActionButton} from '#/features/player/actions/ActionButton';
import {getPlayerActionsBottom} from '#/features/player/actions/getPlayerActionsBottom';
import {SaveSeriesTooltip} from '#/features/player/actions/SaveSeriesTooltip';
import {type CellLayerProps} from '#/features/player/cell/CellLayer';
import {getControlsFrame} from '#/features/player/controls/getControlsFrame';
import {textShadow} from '#/features/player/controls/textShadow';
import {openModal} from '#/state/app/modalsSlice';
import {
  selectorExploreForYouEnabled,
  selectorExploreIsCheckingFirstPlaybackTime,
} from '#/state/discovery/exploreSelectors';
import {useDimensions} from '#/ui/dimensions/DimensionsContext';
import {useNavigationBarInset} from '#/ui/dimensions/useNavigationBarInset';
import {useStyles} from '#/ui/styles/useStyles';
import {CustomText} from '#/ui/text/CustomText';

import {ExploreForYouSwitch} from '../forYou/ExploreForYouSwitch';
import {toggleForYou} from '../forYou/forYouToggle';
import {useForYouHint} from './useForYouHint';

/** What the viewer can do with the clip, one below the other at the right. */
export function ExploreFeedActionsV2({cell: {series}, controls}: CellLayerProps) {
  const {t} = useTranslation();
  const dispatch = useAppDispatch();
  const dimensions = useDimensions();
  const {actionsRight} = getControlsFrame({...dimensions, width: dimensions.contentWidthWithoutRail});
  const inset = Math.max(useNavigationBarInset().bottomInset, useSafeAreaInsets().bottom);
  const styles = useStyles(createStyles, actionsRight, inset);
  const isForYouEnabled = useAppSelector(selectorExploreForYouEnabled);
  const isFeedWaiting = useAppSelector(selectorExploreIsCheckingFirstPlaybackTime);
  const {isSaved, toggleBookmark} = useSeriesBookmark({series, place: 'Explore'});
  const {isInViewport, showPoster} = controls;
  const hint = useForYouHint(isInViewport, !showPoster && !isFeedWaiting);
  return (
    <View style={styles.column}>
      <SaveSeriesTooltip
        isVisible={hint.isVisible}
        withOverlay={false}
        text={t('tuneYourFeed')}
        testID="explore_for_you_hint"
        onClose={hint.close}
      >
        <View style={styles.forYou}>
          <ExploreForYouSwitch value={isForYouEnabled} isInViewport={isInViewport} onPress={toggleForYou} />
          <CustomText
            text={t('forYou')}
            type={EText.Caption4SemiBold}
            color={theme.textOnColor}
            numberOfLines={1}
            addStyles={textShadow}
          />
        </View>
      </SaveSeriesTooltip>
      <ActionButton
        testID="explore_action_share"
        Icon={PlayerShareIcon}
        widthChange={-8}
        heightChange={-8}
        label={t('share')}
        onPress={() =>
          dispatch(openModal({name: EGlobalModals.ShareModal, data: {series, place: 'Explore'}}))
        }
      />
      <ActionButton
        testID={isSaved ? 'explore_action_save_active' : 'explore_action_save_inactive'}
        Icon={isSaved ? SavedActiveIcon : SavedInactiveIcon}
        label={t('myList')}
        onPress={toggleBookmark}
      />
    </View>
  );
}

const createStyles = (side: number, inset: number) =>
  StyleSheet.create({
    column: {
      position: 'absolute',
      right: side + horizontalScale(8),
      bottom: Math.max(getPlayerActionsBottom(), inset + verticalScale(20)),
      alignItems: 'center',
      gap: verticalScale(12),
      pointerEvents: 'box-none',
    },
    forYou: {alignItems: 'center', gap: verticalScale(5), minWidth: moderateScale(42)},
  });
