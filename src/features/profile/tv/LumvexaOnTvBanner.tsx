import {Image} from 'expo-image';
import {StyleSheet, View} from 'react-native';

import PostersBg3 from '#/assets/pictures/PostersBg3.webp';
import {GradientView} from '#/ui/effects/GradientView';

const ROOM = ['#2B1A8F', '#120C3A', '#06050F'];
const SHINE = ['rgba(255, 255, 255, 0.22)', 'rgba(255, 255, 255, 0)'];

/** A television full of series, in a dark room. It fills its parent. */
export const LumvexaOnTvBanner = () => (
  <GradientView colors={ROOM} style={styles.room}>
    <View style={styles.screen}>
      <Image source={PostersBg3} alt="" contentFit="cover" style={styles.series} />
      <GradientView
        colors={SHINE}
        start={{x: 0, y: 0}}
        end={{x: 0.5, y: 0.7}}
        style={StyleSheet.absoluteFill}
      />
    </View>
    <View style={styles.foot} />
  </GradientView>
);

const styles = StyleSheet.create({
  room: {flex: 1, alignItems: 'center', paddingTop: '6%'},
  screen: {
    width: '82%',
    aspectRatio: 16 / 9,
    borderWidth: 4,
    borderColor: '#0B0A14',
    borderRadius: 10,
    backgroundColor: '#0B0A14',
    boxShadow: '0 0 48px rgba(110, 90, 255, 0.55)',
    overflow: 'hidden',
  },
  series: {position: 'absolute', top: '-20%', right: 0, left: 0, height: '140%'},
  foot: {width: '26%', height: 5, marginTop: 6, borderRadius: 3, backgroundColor: '#2A2540'},
});
