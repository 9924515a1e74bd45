/*
 * Draws a pressable banner that opens the community chat in the web view modal, with the banner's
 * title as the screen's title. Its coloured border is one gradient showing around another: the
 * frame is padded by one unit and the card lies on top of it. Without a chat address nothing is
 * drawn.
 */
import {useTranslation} from 'react-i18next';
import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';

import {ArrowRightIcon} from '#/assets/icons/ArrowRightIcon';
import {CommunityBannerChat} from '#/assets/pictures/CommunityBannerChat';
import {AppConstants} from '#/core/constants/AppConstants';
import {EText} from '#/core/constants/enumerations/EText';
import {ADAPTIVE_MAX_WIDTH, CONTROL_MAX_WIDTH} from '#/core/scaling/layoutConstants';
import {horizontalScale, moderateScale, verticalScale} from '#/core/scaling/scaling';
import {Navigation} from '#/navigation/Navigation';
import {Modal} from '#/navigation/Navigators';
import {PressableScale} from '#/ui/controls/PressableScale';
import {useDimensions} from '#/ui/dimensions/DimensionsContext';
import {GradientView} from '#/ui/effects/GradientView';
import {useStyles} from '#/ui/styles/useStyles';
import {CustomText} from '#/ui/text/CustomText';

const BORDER_GRADIENT_COLORS = ['#F0A21B', '#4E45FF'];
const CARD_GRADIENT_COLORS = ['#17131F', '#0C0A1C'];
const TITLE_COLOR = '#FFFFFF';
const SUBTITLE_COLOR = '#CFC9EC';
const CHEVRON_COLOR = 'rgba(207, 201, 236, 0.8)';
/**
 * Start and end points in fractions of the box. Both have y 0, so the colours run straight from
 * left to right.
 */
const LEFT = {x: 0, y: 0};
const RIGHT = {x: 1, y: 0};

/** Invites into the chat of those who love the series. */
export function DiscordCommunityBanner({addStyles}: {addStyles?: StyleProp<ViewStyle>}) {
  const {t} = useTranslation();
  const {isLargeScreen} = useDimensions();
  const styles = useStyles(createStyles);
  const title = t('membersOnlyChat');
  const uri = AppConstants.DISCORD_COMMUNITY_FALLBACK_URL;
  // This return has to stay below the hooks, which must run in the same order on each render.
  if (!uri) return null;
  const open = () =>
    Navigation.navigate({
      routeName: Modal.WEB_VIEW_SCREEN,
      params: {uri, title},
    });
  // Later styles win, so on a large screen the column style overrides the caller's addStyles where
  // both set the same property, such as a horizontal margin.
  return (
    <PressableScale
      testID="community_banner"
      accessibilityLabel={title}
      focusRingRadius={styles.frame.borderRadius}
      style={[styles.place, addStyles, isLargeScreen && styles.column]}
      onPress={open}
    >
      <GradientView colors={BORDER_GRADIENT_COLORS} start={LEFT} end={RIGHT} style={styles.frame}>
        <GradientView colors={CARD_GRADIENT_COLORS} start={LEFT} end={RIGHT} style={styles.card}>
          <CommunityBannerChat width={styles.picture.width} />
          <View style={styles.texts}>
            <CustomText text={title} type={EText.HeadlineBold} color={TITLE_COLOR} numberOfLines={1} />
            <CustomText
              text={t('meetFellowFans')}
              type={EText.CaptionRegular}
              color={SUBTITLE_COLOR}
              numberOfLines={1}
            />
          </View>
          <ArrowRightIcon width={styles.chevron.width} color={CHEVRON_COLOR} />
        </GradientView>
      </GradientView>
    </PressableScale>
  );
}

/**
 * Picture and chevron widths live here too, though they are handed to the icons as props, so that
 * all scaled sizes are worked out in one place. The texts take the free space with flex 1, which
 * pushes the chevron to the far edge.
 */
const createStyles = () => {
  // The card's radius is smaller by the frame's padding of 1, which keeps the border evenly thick
  // in the corners: a frame of 20 holds a card of 19.
  const borderRadius = moderateScale(20);
  return StyleSheet.create({
    place: {alignSelf: 'stretch', maxWidth: CONTROL_MAX_WIDTH},
    column: {
      width: '100%',
      maxWidth: horizontalScale(ADAPTIVE_MAX_WIDTH),
      alignSelf: 'center',
      marginHorizontal: 0,
    },
    frame: {padding: 1, borderRadius},
    card: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: horizontalScale(12),
      paddingVertical: verticalScale(12),
      paddingHorizontal: horizontalScale(14),
      borderRadius: borderRadius - 1,
    },
    picture: {width: horizontalScale(44)},
    texts: {flex: 1, gap: 2},
    chevron: {width: moderateScale(18)},
  });
};
