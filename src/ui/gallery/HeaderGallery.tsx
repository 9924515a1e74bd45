import {type ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';
import {useSharedValue} from 'react-native-reanimated';

import {EditIcon} from '#/assets/icons/EditIcon';
import {EText} from '#/core/constants/enumerations/EText';
import {theme} from '#/core/theme/theme';
import {clock} from '#/platform/clock/clock';
import {Carousel} from '#/ui/lists/Carousel';
import {HeaderOpacityGradient} from '#/ui/media/HeaderOpacityGradient';
import {HeaderTitleWithBlurLinearGradient} from '#/ui/media/HeaderTitleWithBlurLinearGradient';
import {PosterImage} from '#/ui/media/PosterImage';
import {PrivacyHeaderGradient} from '#/ui/media/PrivacyHeaderGradient';
import {CustomText} from '#/ui/text/CustomText';
import {useCountdownTimerMilliseconds} from '#/ui/timers/useCountdownTimerMilliseconds';
import {useSyncedCountdown} from '#/ui/timers/useSyncedCountdown';

import {GallerySection} from './GallerySection';
import {getSamplePicture} from './samplePicture';

const PICTURES = [0, 1, 2, 3, 4].map(getSamplePicture);
const END = clock.now() + 3_723_000;

const Frame = ({children}: {children: ReactNode}) => <View style={styles.frame}>{children}</View>;

export function HeaderGallery() {
  const atTop = useSharedValue(0);
  const scrolled = useSharedValue(100);
  const {formattedTime} = useSyncedCountdown({timestamp: END});
  const fine = useCountdownTimerMilliseconds({timestamp: END});
  return (
    <>
      <GallerySection title="Headers">
        <Frame>
          <HeaderTitleWithBlurLinearGradient
            scrollY={atTop}
            title="myList"
            rightElement={<EditIcon width={22} color={theme.iconPrimary} />}
          />
        </Frame>
        <Frame>
          <HeaderTitleWithBlurLinearGradient scrollY={scrolled} centerTitle titleType={EText.Title1Bold} />
        </Frame>
        <Frame>
          <HeaderOpacityGradient scrollY={scrolled} paddingTop={50} />
        </Frame>
        <Frame>
          <PrivacyHeaderGradient />
        </Frame>
      </GallerySection>
      <GallerySection title="Carousel and countdowns">
        <Carousel
          data={PICTURES}
          keyExtractor={picture => picture}
          loop
          itemSize={120}
          style={styles.carousel}
          renderItem={({item}) => <PosterImage uri={item} style={styles.slide} />}
        />
        <View>
          <CustomText text={formattedTime} type={EText.LargeTitle2Bold} color={theme.textPrimary} />
          <CustomText text={fine.formattedTime} type={EText.Title3Medium} color={theme.textSecondary} />
        </View>
      </GallerySection>
    </>
  );
}

const styles = StyleSheet.create({
  frame: {width: 343, maxWidth: '100%', height: 110, overflow: 'hidden', backgroundColor: theme.bgSecondary},
  carousel: {width: 343, maxWidth: '100%', height: 165},
  slide: {width: 110, height: 165, borderRadius: 8},
});
