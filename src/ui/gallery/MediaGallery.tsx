import {StyleSheet, View} from 'react-native';

import {theme} from '#/core/theme/theme';
import {AnimatedGridBackground} from '#/ui/backgrounds/AnimatedGridBackground';
import {GoldDust} from '#/ui/backgrounds/GoldDust';
import {PostersColumn} from '#/ui/backgrounds/PostersColumn';
import {RotatingGradientHeader} from '#/ui/backgrounds/RotatingGradientHeader';
import {GradientView} from '#/ui/effects/GradientView';
import {ShimmeringAnimation} from '#/ui/effects/ShimmeringAnimation';
import {SkeletonLoader} from '#/ui/effects/SkeletonLoader';
import {type EPosterBadge} from '#/ui/media/badgeRules';
import {BlurredCover} from '#/ui/media/BlurredCover';
import {PosterBadges} from '#/ui/media/PosterBadges';
import {PosterImage} from '#/ui/media/PosterImage';

import {GallerySection} from './GallerySection';
import {getSamplePicture} from './samplePicture';

const BADGES: EPosterBadge[][] = [
  ['dubbed', 'earlyAccess'],
  ['new', 'trending'],
  ['exclusive'],
  ['kelvoran'],
];
const CORNERS = [
  {start: {x: 0, y: 0}, end: {x: 1, y: 1}},
  {start: {x: 1, y: 0}, end: {x: 0, y: 1}},
  {useAngle: true, angle: 45, angleCenter: {x: 0.5, y: 0.25}},
];

export const MediaGallery = () => (
  <>
    <GallerySection title="Posters and badges">
      {BADGES.map((badges, index) => (
        <View key={index} style={styles.card}>
          <PosterImage uri={getSamplePicture(index)} style={styles.poster} />
          <PosterBadges videoId={`sample${index}`} badges={badges} look={index % 2 ? 'refresh' : 'default'} />
        </View>
      ))}
      <View style={styles.card}>
        <PosterImage uri={getSamplePicture(4)} style={[styles.poster, styles.large]} />
        <PosterBadges badges={['new', 'exclusive']} size="large" />
      </View>
      <PosterImage uri="https://invalid.invalid/missing.webp" style={styles.poster} />
      <BlurredCover uri={getSamplePicture(1)} style={styles.poster} />
      <BlurredCover blurHash="LEHV6nWB2yk8pyo0adR*.7kCMdnj" style={styles.poster} />
    </GallerySection>
    <GallerySection title="Effects">
      {CORNERS.map((corner, index) => (
        <GradientView
          key={index}
          colors={[theme.bgAccent, theme.textAccentPink]}
          {...corner}
          style={styles.tile}
        />
      ))}
      <View style={styles.tile}>
        <SkeletonLoader />
      </View>
      <SkeletonLoader style={styles.tile} />
      <View style={[styles.tile, {backgroundColor: theme.bgAccentSecondary}]}>
        <ShimmeringAnimation opacity={1} duration={1800} translateDistance={160} />
      </View>
      <View style={[styles.tile, {backgroundColor: theme.bgTertiary}]}>
        <GoldDust scale={1} style={{left: 75, top: 50}} />
      </View>
      <View style={[styles.tile, styles.tall]}>
        <AnimatedGridBackground />
      </View>
      <View style={[styles.tile, styles.tall]}>
        <RotatingGradientHeader />
      </View>
      <View style={styles.column}>
        <PostersColumn covers={[0, 1, 2, 3].map(getSamplePicture)} duration={42000} columnIndex={0} />
      </View>
    </GallerySection>
  </>
);

const styles = StyleSheet.create({
  poster: {width: 104, height: 156, borderRadius: 8},
  card: {borderRadius: 8, overflow: 'hidden'},
  large: {width: 180, height: 270},
  tile: {width: 150, height: 100, borderRadius: 12, overflow: 'hidden'},
  tall: {height: 220},
  column: {height: 220, overflow: 'hidden'},
});
