import {type ComponentType} from 'react';
import {View} from 'react-native';

import {EdgeGlow} from '#/assets/pictures/EdgeGlow';
import {TopChartNumber} from '#/assets/pictures/TopChartNumber';
import {theme} from '#/core/theme/theme';

import {GallerySection} from './GallerySection';

type PictureFolder = {
  keys(): string[];
  (path: string): Record<string, ComponentType<{height: number; width: number}>>;
};

const folder = (
  require as unknown as {context(path: string, deep: boolean, files: RegExp): PictureFolder}
).context('../../assets/pictures', false, /(Icon|Image|Bells|Bg|Chat|Star|Picture)\.tsx$/);
const pictures = folder
  .keys()
  .filter(path => !/create|Onboarding(Header)Bg/.test(path))
  .flatMap(path => Object.entries(folder(path)));

export const PictureGallery = () => (
  <GallerySection title="Pictures">
    {pictures.map(([name, Picture]) => (
      <Picture key={name} width={name === 'DownloadGradientIcon' ? 163 : 104} height={110} />
    ))}
    {[1, 2, 10].map(rank => (
      <TopChartNumber key={rank} rank={rank} width={rank > 9 ? 140 : 80} height={110} isLight={rank === 2} />
    ))}
    <View style={{width: 94, height: 60, backgroundColor: theme.bgSecondary}}>
      <EdgeGlow />
    </View>
  </GallerySection>
);
