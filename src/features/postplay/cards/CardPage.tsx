import {useState} from 'react';
import {StyleSheet, View} from 'react-native';

import {type EpisodeToPlay, type RecommendedSeries} from '#/core/records/RecommendedSeries';
import {useAppSelector} from '#/core/store/hooks';
import {theme} from '#/core/theme/theme';
import {selectorBannerVideoMuted} from '#/state/home/mainScreenSelectors';
import {PressableScale} from '#/ui/controls/PressableScale';
import {ViewWithInnerBorder} from '#/ui/effects/ViewWithInnerBorder';
import {PosterImage} from '#/ui/media/PosterImage';

import {RecommendedSeriesPlayer} from '../preview/RecommendedSeriesPlayer';
import {type CardStyles} from './cardLayout';
import {CardMeta} from './CardMeta';
import {CardTitle} from './CardTitle';

type Props = {
  series: RecommendedSeries;
  styles: CardStyles;
  testID: string;
  /** The keyboard stands on it. */
  isHighlighted: boolean;
  /** Plays over the cover. */
  preview?: EpisodeToPlay;
  canPlay: boolean;
  onTime: (seconds: number) => void;
  onPress: () => void;
};

/** A series as a large card. Where its title is a picture of its own, that stays above what plays in the card. */
export function CardPage({series, styles, testID, isHighlighted, onPress, ...player}: Props) {
  const {preview, canPlay, onTime} = player;
  const {name, coverUrl, clearCover, coverBlurHash} = series;
  const isMuted = useAppSelector(selectorBannerVideoMuted);
  const [lostLogo, setLostLogo] = useState<string>();
  const logoUrl = series.logoUrl === lostLogo ? undefined : series.logoUrl;
  const isTitleApart = Boolean(logoUrl && clearCover);
  const title = (
    <CardTitle name={name} logoUrl={logoUrl} styles={styles} onLogoLost={() => setLostLogo(logoUrl)} />
  );
  const {borderRadius} = StyleSheet.flatten(styles.card);
  return (
    <View style={styles.page}>
      <PressableScale
        testID={testID}
        accessibilityLabel={name}
        // The carousel around it has the keyboard's focus.
        focusEnabled={false}
        activeScale={0.98}
        hoverOpacity={1}
        focusRingRadius={borderRadius as number}
        onPress={onPress}
      >
        <ViewWithInnerBorder
          style={styles.card}
          borderColor={isHighlighted ? theme.iconPrimary : theme.borderWhite10}
          borderWidth={isHighlighted ? 2 : 1}
          borderRadius={borderRadius as number}
        >
          <PosterImage
            uri={isTitleApart ? clearCover : coverUrl}
            blurHash={coverBlurHash}
            style={StyleSheet.absoluteFill}
          />
          {preview && (
            <RecommendedSeriesPlayer
              episode={preview}
              canPlay={canPlay}
              isMuted={isMuted}
              height={styles.cardHeight}
              subtitlesFooterHeight={styles.titleRoom}
              onPlaybackTime={onTime}
            >
              {/* It would cover the title in the cover. */}
              {!isTitleApart && title}
            </RecommendedSeriesPlayer>
          )}
          {isTitleApart && title}
        </ViewWithInnerBorder>
      </PressableScale>
      {!styles.isBeside && <CardMeta series={series} styles={styles} />}
    </View>
  );
}
