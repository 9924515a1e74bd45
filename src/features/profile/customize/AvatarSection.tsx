/*
 * Lists the avatar sets as titled rows that scroll sideways, with one radio choice across all of
 * them. The section keeps no selection of its own: the caller passes the selected url, each
 * picture compares itself with it, and a press hands the new url back through onSelect.
 */
import {useTranslation} from 'react-i18next';
import {ScrollView, StyleSheet, View} from 'react-native';

import {ProfileAvatar2Icon} from '#/assets/pictures/ProfileAvatar2Icon';
import {EText} from '#/core/constants/enumerations/EText';
import {horizontalScale, verticalScale} from '#/core/scaling/scaling';
import {useColorTheme} from '#/core/theme/useColorTheme';
import {PressableScale} from '#/ui/controls/PressableScale';
import {useDimensions} from '#/ui/dimensions/DimensionsContext';
import {SideSwipeArea} from '#/ui/lists/SideSwipeArea';
import {PosterImage} from '#/ui/media/PosterImage';
import {useStyles} from '#/ui/styles/useStyles';
import {CustomText} from '#/ui/text/CustomText';

import {usePictureAddress} from '../usePictureAddress';
import {AVATAR_SETS, type AvatarSet, DEFAULT_AVATAR} from './avatarSets';

type Props = {
  selectedAvatarUrl: string;
  /** `place` counts from 1 within the set. */
  onSelect: (url: string, option: string, place: number) => void;
};

/** All pictures that a profile can have. */
export function AvatarSection(props: Props) {
  const styles = useStyles(createStyles, useDimensions().isLargeScreen);
  return (
    <View style={styles.sets}>
      {AVATAR_SETS.map(set => (
        <AvatarRow key={set.option} set={set} {...props} />
      ))}
    </View>
  );
}

/**
 * The row finds its styles itself, from the same createStyles as the section, as it needs the
 * screen size for its side insets.
 */
function AvatarRow({set, selectedAvatarUrl, onSelect}: Props & {set: AvatarSet}) {
  const {t} = useTranslation();
  const {theme} = useColorTheme();
  const styles = useStyles(createStyles, useDimensions().isLargeScreen);
  const {titleKey, option, avatars} = set;
  return (
    <View>
      <CustomText
        text={t(titleKey)}
        type={EText.HeadlineMedium}
        color={theme.textPrimary}
        addStyles={styles.title}
        testID={`customize_avatar_section_${option}`}
      />
      <SideSwipeArea style={styles.frame}>
        <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.row}>
          {avatars.map((url, index) => {
            // Compared as exact strings, so a stored url that is in none of the sets leaves every
            // picture dimmed and unchecked.
            const isSelected = url === selectedAvatarUrl;
            // Counts from 1 like `place`. In the mystery_viewer set the default picture comes
            // first and gets customize_avatar_mystery_viewer_1, so the file ending in
            // _avatar_1.png gets number 2.
            const name = `customize_avatar_${option}_${index + 1}`;
            return (
              <PressableScale
                key={url}
                testID={isSelected ? `${name}_selected` : name}
                accessibilityLabel={`${t(titleKey)} ${index + 1}`}
                accessibilityRole="radio"
                accessibilityState={{checked: isSelected}}
                focusRingRadius={styles.ring.borderRadius}
                focusRingOffset={0}
                style={{opacity: isSelected ? 1 : 0.5}}
                onPress={() => onSelect(url, option, index + 1)}
              >
                <Avatar url={url} set={set} />
              </PressableScale>
            );
          })}
        </ScrollView>
      </SideSwipeArea>
    </View>
  );
}

/**
 * Width goes through verticalScale as well, so both sides are scaled alike and the picture keeps
 * its shape.
 */
const scaleSize = (width: number, height: number) => ({
  width: verticalScale(width),
  height: verticalScale(height),
});

function Avatar({url, set}: {url: string; set: AvatarSet}) {
  const size = useStyles(scaleSize, set.width, set.height);
  const address = usePictureAddress(url);
  // The default has no address to load and is drawn as a component. The check comes after the
  // hooks, which have to run for it too.
  if (url === DEFAULT_AVATAR) return <ProfileAvatar2Icon {...size} />;
  return <PosterImage uri={address} hideSkeletonLoader resizeMode="contain" style={size} />;
}

/**
 * On a large screen the inset is a margin around the scrolling area, which cuts the pictures off
 * there. Elsewhere it is padding inside the scrolled content, so the row starts at the inset but
 * can slide up to the screen's edge. The ring's radius of 36 is half the common picture width of
 * 72.
 */
const createStyles = (isLargeScreen: boolean) => {
  const inset = horizontalScale(16);
  return StyleSheet.create({
    sets: {gap: verticalScale(12)},
    title: {marginBottom: verticalScale(8), marginHorizontal: inset},
    frame: isLargeScreen ? {marginHorizontal: inset} : {},
    row: {alignItems: 'flex-end', gap: 12, paddingHorizontal: isLargeScreen ? 0 : inset},
    ring: {borderRadius: verticalScale(36)},
  });
};
