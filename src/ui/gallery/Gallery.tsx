import {StyleSheet} from 'react-native';
import Animated, {useAnimatedScrollHandler, useSharedValue} from 'react-native-reanimated';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {horizontalScale, verticalScale} from '#/core/scaling/scaling';
import {Container} from '#/ui/controls/Container';
import {HeaderNavWithBlurLinearGradient} from '#/ui/media/HeaderNavWithBlurLinearGradient';
import {ScreenWithSheets} from '#/ui/sheets/ScreenWithSheets';
import {useStyles} from '#/ui/styles/useStyles';

import {ControlGallery} from './ControlGallery';
import {HeaderGallery} from './HeaderGallery';
import {IconGallery} from './IconGallery';
import {MediaGallery} from './MediaGallery';
import {OverlayGallery} from './OverlayGallery';
import {PictureGallery} from './PictureGallery';
import {TextGallery} from './TextGallery';

/** Every component of the kit in its states, for looking and testing. */
export function Gallery() {
  const styles = useStyles(createStyles, useSafeAreaInsets().top);
  const scrollY = useSharedValue(0);
  const handleScroll = useAnimatedScrollHandler(({contentOffset}) => {
    scrollY.value = contentOffset.y;
  });
  return (
    <ScreenWithSheets>
      <Container paddingTop={0} testID="gallery">
        <HeaderNavWithBlurLinearGradient
          scrollY={scrollY}
          title="Gallery"
          backButtonTestID="gallery_back_btn"
        />
        <Animated.ScrollView contentContainerStyle={styles.content} onScroll={handleScroll}>
          <ControlGallery />
          <OverlayGallery />
          <HeaderGallery />
          <MediaGallery />
          <TextGallery />
          <PictureGallery />
          <IconGallery />
        </Animated.ScrollView>
      </Container>
    </ScreenWithSheets>
  );
}

const createStyles = (safeTop: number) =>
  StyleSheet.create({
    content: {
      paddingTop: safeTop + verticalScale(56),
      paddingBottom: 40,
      paddingHorizontal: horizontalScale(16),
    },
  });
