import {useEffect, useEffectEvent, useRef} from 'react';
import {useTranslation} from 'react-i18next';
import {StyleSheet, View} from 'react-native';

import {RetryIcon} from '#/assets/icons/RetryIcon';
import {tryLater} from '#/core/network/tryLater';
import {useAppDispatch} from '#/core/store/hooks';
import {theme} from '#/core/theme/theme';
import {type CellLayerProps} from '#/features/player/cell/CellLayer';
import {setExploreIsCheckingFirstPlaybackTime} from '#/state/discovery/exploreSlice';
import {Button} from '#/ui/controls/Button';

/** A clip that won't load is tried again after ever longer waits, and whenever the viewer wants. */
export function ExploreLoadErrorLayer({controls}: CellLayerProps) {
  const {t} = useTranslation();
  const dispatch = useAppDispatch();
  const {loadError, showPoster, retryFromLoadError} = controls;
  const failures = useRef(0);
  const retry = useEffectEvent(() => retryFromLoadError('auto'));
  useEffect(() => {
    if (!showPoster) failures.current = 0;
  }, [showPoster]);
  useEffect(() => {
    if (!loadError) return undefined;
    // Behind the feed's own loader nobody would find the way on.
    dispatch(setExploreIsCheckingFirstPlaybackTime(false));
    failures.current += 1;
    return tryLater(failures.current + 1, () => retry());
  }, [loadError, dispatch]);
  if (!loadError) return null;
  return (
    <View style={styles.layer}>
      <Button
        testID="explore_retry_btn"
        text={t('tryAgain')}
        sizes={{width: 150, height: 44}}
        btnColor={theme.bgOverlayPrimary}
        icon={<RetryIcon width={20} color={theme.iconOnColor} />}
        onPress={() => retryFromLoadError('retry')}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  layer: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'box-none',
  },
});
