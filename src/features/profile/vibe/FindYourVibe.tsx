import {useState} from 'react';
import {useTranslation} from 'react-i18next';
import {ScrollView, StyleSheet, View} from 'react-native';

import {ProfileSectionsFindYourVibeIcon} from '#/assets/icons/ProfileSectionsFindYourVibeIcon';
import {EText} from '#/core/constants/enumerations/EText';
import {horizontalScale, verticalScale} from '#/core/scaling/scaling';
import {useColorTheme} from '#/core/theme/useColorTheme';
import {Button} from '#/ui/controls/Button';
import {SideSwipeArea} from '#/ui/lists/SideSwipeArea';
import {useStyles} from '#/ui/styles/useStyles';

import {ProfileSectionHeader} from '../me/ProfileSectionHeader';
import {FindYourVibeCarousel} from './FindYourVibeCarousel';
import {VIBE_TABS, type VibeTab} from './vibeTabs';

/** The most liked series of the mood that the viewer picks. */
export function FindYourVibe() {
  const {t} = useTranslation();
  const {theme} = useColorTheme();
  const styles = useStyles(createStyles);
  const [active, setActive] = useState<VibeTab>(VIBE_TABS[0]);
  const [opened, setOpened] = useState<readonly VibeTab[]>([VIBE_TABS[0]]);

  function select(tab: VibeTab) {
    if (!opened.includes(tab)) setOpened([...opened, tab]);
    setActive(tab);
  }
  return (
    <View>
      <ProfileSectionHeader
        title="findYourVibe"
        icon={ProfileSectionsFindYourVibeIcon}
        testID="profile_section_find_your_vibe"
      />
      <SideSwipeArea>
        <ScrollView
          horizontal
          showsHorizontalScrollIndicator={false}
          style={styles.row}
          contentContainerStyle={styles.chips}
        >
          {VIBE_TABS.map(tab => {
            const isActive = tab === active;
            return (
              <Button
                key={tab.id}
                text={t(tab.id)}
                type={isActive ? EText.SubHeadBold : EText.SubHeadMedium}
                textColor={isActive ? theme.textInverse : theme.textOnColor}
                btnColor={isActive ? theme.bgWhite : 'transparent'}
                sizes={CHIP}
                hitSlop={{top: TOUCH_MARGIN, bottom: TOUCH_MARGIN}}
                accessibilityState={{selected: isActive}}
                addStyles={styles.chip}
                testID={`profile_vibe_tab_${tab.id}${isActive ? '_active' : ''}`}
                onPress={() => select(tab)}
              />
            );
          })}
        </ScrollView>
      </SideSwipeArea>
      <View>
        {opened.map(tab => (
          <FindYourVibeCarousel key={tab.id} tab={tab} isActive={tab === active} />
        ))}
      </View>
    </View>
  );
}

const CHIP = {height: 32};
/** Chips are low for a finger. */
const TOUCH_MARGIN = 6;

const createStyles = () =>
  StyleSheet.create({
    row: {marginTop: -TOUCH_MARGIN},
    chips: {
      paddingTop: TOUCH_MARGIN,
      paddingHorizontal: horizontalScale(16),
      paddingBottom: verticalScale(16),
    },
    chip: {minWidth: horizontalScale(72), borderRadius: verticalScale(16)},
  });
