import {StyleSheet} from 'react-native';

import {getSheetWidth, horizontalScale, moderateScale, verticalScale} from '#/core/scaling/scaling';
import {radii, spacing} from '#/ui/styles/spacing';

/** The design's picture of a phone, which stands half in the card. */
const DESIGN = {width: 375, picture: 529.67, hero: 374, aboveCard: 173.67, leastAboveCard: 47, whole: 421};
/** Texts and button below the hero. */
const BODY_HEIGHT = 260;
const SMALLEST = 0.25;

/** In a low window the pictures get smaller, so that the button stays in view. */
export function createStyles(windowWidth: number, windowHeight: number, safeBottom: number) {
  const width = getSheetWidth(windowWidth);
  const base = width / DESIGN.width;
  const reserved = verticalScale(BODY_HEIGHT);
  const scale = Math.max(base * SMALLEST, Math.min(base, (windowHeight - reserved) / DESIGN.whole));
  const heroHeight = DESIGN.hero * scale;
  const cardTop = Math.max(
    DESIGN.leastAboveCard * scale,
    Math.min(DESIGN.aboveCard * scale, windowHeight - heroHeight - reserved),
  );
  const pictureTop = cardTop - DESIGN.aboveCard * scale;
  const radius = moderateScale(radii.sheet);
  return StyleSheet.create({
    card: {
      marginTop: cardTop,
      borderTopLeftRadius: radius,
      borderTopRightRadius: radius,
      overflow: 'hidden',
    },
    rim: {
      position: 'absolute',
      top: cardTop - 1,
      left: 0,
      right: 0,
      height: radius + 1,
      borderTopLeftRadius: radius,
      borderTopRightRadius: radius,
      backgroundColor: '#58589399',
    },
    hero: {height: heroHeight},
    picture: {
      position: 'absolute',
      top: Math.max(0, pictureTop),
      alignSelf: 'center',
      width: DESIGN.width * scale,
      height: DESIGN.picture * scale + Math.min(0, pictureTop),
      pointerEvents: 'none',
    },
    body: {
      paddingTop: verticalScale(31),
      paddingHorizontal: horizontalScale(20),
      paddingBottom: verticalScale(20) + safeBottom,
    },
    text: {textAlign: 'center'},
    subtitle: {textAlign: 'center', marginTop: verticalScale(spacing.small)},
    button: {
      height: verticalScale(48),
      marginTop: verticalScale(spacing.large),
      borderRadius: radii.medium,
      overflow: 'hidden',
      alignItems: 'center',
      justifyContent: 'center',
      backgroundColor: '#170F52',
    },
    fill: {...StyleSheet.absoluteFill, transformOrigin: 'left'},
  });
}
