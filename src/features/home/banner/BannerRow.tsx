import {StyleSheet, View} from 'react-native';

import {type HomeRow} from '../rows/HomeRow';
import {SectionHeader} from '../rows/SectionHeader';
import {HomeCarousel} from './HomeCarousel';

export const BannerRow = ({row: {section, testIdSectionPrefix}}: {row: HomeRow}) => (
  <View>
    <HomeCarousel data={section} paddingTop={0} testIDPrefix={testIdSectionPrefix} />
    <View style={styles.title}>
      <SectionHeader title={section.title} />
    </View>
  </View>
);

const styles = StyleSheet.create({title: {position: 'absolute', top: 0, right: 0, left: 0}});
