/*
 * Lays out one series as a row: a check mark in the edit mode, the cover with its episode count,
 * the texts, and below them what the caller passes as children. The whole row is one pressable, to
 * which `testID` and `onPress` go through as the remaining props. Without `onPress` it stays
 * enabled but shows no reaction, so the buttons inside still work. The selection belongs to the
 * caller; the row only draws it.
 */
import {type ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';

import {CheckWhiteEmpty} from '#/assets/icons/CheckWhiteEmpty';
import {CheckWhiteFull} from '#/assets/icons/CheckWhiteFull';
import {DownloadEpisodesIcon} from '#/assets/icons/DownloadEpisodesIcon';
import {EText} from '#/core/constants/enumerations/EText';
import {horizontalScale, verticalScale} from '#/core/scaling/scaling';
import {theme} from '#/core/theme/theme';
import {PressableScale, type PressableScaleProps} from '#/ui/controls/PressableScale';
import {PosterImage} from '#/ui/media/PosterImage';
import {radii} from '#/ui/styles/spacing';
import {useStyles} from '#/ui/styles/useStyles';
import {CustomText} from '#/ui/text/CustomText';

/**
 * Not scaled, so the texts begin 69 + 11 = 80 from the row's left edge, and with the check mark of
 * 20 and its gap at 111.
 */
export const ROW_COVER = {width: 69, height: 104, gap: 11} as const;

/**
 * Leaving out `onPress` is allowed and is what makes the row unpressable.
 */
type Props = Pick<PressableScaleProps, 'testID' | 'onPress'> & {
  /**
   * Also the label for screen readers; when it is empty, `testID` takes its place.
   */
  name: string;
  /**
   * When empty, its text isn't rendered at all and takes up no gap.
   */
  description: string;
  coverUrl: string;
  /** On the cover; none when it is 0 or not known. */
  episodeCount?: number;
  /** Nothing outside the edit mode. */
  isSelected?: boolean;
  nameTestID?: string;
  descriptionTestID?: string;
  /** Below the texts. */
  children?: ReactNode;
};

/** Disabled, it would take the buttons in it along. */
const UNPRESSABLE = {activeScale: 1, hoverOpacity: 1, focusEnabled: false};

/** A series on the download screens: its cover, its texts and what can be done with it. */
export function DownloadRow({
  name,
  description,
  coverUrl,
  episodeCount,
  isSelected,
  nameTestID,
  descriptionTestID,
  children,
  ...pressable
}: Props) {
  const styles = useStyles(createStyles);
  // Without a selection state this picks the empty mark too, but it isn't drawn: the mark appears
  // only for `true` and `false`. The count goes through `Boolean` for a similar reason, since a
  // bare 0 would itself be rendered.
  const Check = isSelected ? CheckWhiteFull : CheckWhiteEmpty;
  return (
    <PressableScale
      {...pressable}
      {...(!pressable.onPress && UNPRESSABLE)}
      accessibilityLabel={name || pressable.testID}
      accessibilityState={{selected: isSelected}}
      style={styles.row}
    >
      {isSelected !== undefined && <Check width={20} color={theme.iconPrimary} />}
      <View style={styles.cover}>
        <PosterImage uri={coverUrl} style={styles.picture} />
        {Boolean(episodeCount) && (
          <View style={styles.badge}>
            <DownloadEpisodesIcon width={8} color={theme.iconPrimary} />
            <CustomText text={episodeCount} type={EText.Caption4Medium} color={theme.textOnColor} />
          </View>
        )}
      </View>
      <View style={styles.texts}>
        <CustomText
          text={name}
          type={EText.HeadlineSemiBold}
          color={theme.textPrimary}
          numberOfLines={1}
          testID={nameTestID}
        />
        {description !== '' && (
          <CustomText
            text={description}
            type={EText.CaptionRegular}
            color={theme.textTertiary}
            numberOfLines={2}
            testID={descriptionTestID}
          />
        )}
        <View style={styles.filler} />
        {children}
      </View>
    </PressableScale>
  );
}

/**
 * `overflow` cuts the picture to the cover's round corners. The text column is at least as high as
 * the cover, and `filler` takes the height that is left, which pushes the children down to the
 * cover's lower edge. As this is a least height and not a fixed one, longer content makes the row
 * grow and isn't cut off.
 */
const createStyles = () =>
  StyleSheet.create({
    row: {flexDirection: 'row', alignItems: 'center', gap: ROW_COVER.gap, width: '100%'},
    cover: {
      width: ROW_COVER.width,
      height: ROW_COVER.height,
      overflow: 'hidden',
      borderWidth: 1,
      borderColor: theme.borderWhite10,
      borderRadius: radii.medium,
    },
    picture: {width: '100%', height: '100%'},
    badge: {
      position: 'absolute',
      right: 4,
      bottom: 4,
      flexDirection: 'row',
      alignItems: 'center',
      gap: 2,
      paddingHorizontal: 4,
      paddingVertical: 2,
      borderRadius: 4,
      backgroundColor: theme.modalOverlayBlack90,
    },
    texts: {
      flex: 1,
      minHeight: ROW_COVER.height,
      gap: verticalScale(3),
      paddingVertical: 2,
      paddingRight: horizontalScale(2),
    },
    filler: {flex: 1},
  });
