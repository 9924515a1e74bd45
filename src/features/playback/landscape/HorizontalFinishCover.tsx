import {type ImageContentFit} from 'expo-image';
import {type ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';

import {useAppSelector} from '#/core/store/hooks';
import {useColorTheme} from '#/core/theme/useColorTheme';
import {selectorIsHorizontalFinishPending} from '#/state/playback/playerSelectors';
import {PosterImage} from '#/ui/media/PosterImage';

import {useIsHorizontalFinishContentHidden} from './useHorizontalFinish';

type Props = {
  posterUrl?: string;
  resizeMode?: ImageContentFit;
  /** While the phone still turns. */
  loader: ReactNode;
};

/** Hides a player that is left in landscape until the next screen is there. */
export function HorizontalFinishCover({posterUrl, resizeMode, loader}: Props) {
  const {theme} = useColorTheme();
  const isTurning = useIsHorizontalFinishContentHidden();
  if (!useAppSelector(selectorIsHorizontalFinishPending)) return null;
  return (
    <View style={[styles.cover, {backgroundColor: theme.bgPlayerPrimary}]}>
      {isTurning
        ? loader
        : posterUrl && (
            <PosterImage uri={posterUrl} resizeMode={resizeMode} hideSkeletonLoader style={styles.cover} />
          )}
    </View>
  );
}

const styles = StyleSheet.create({cover: StyleSheet.absoluteFill});
