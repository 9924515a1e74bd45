import {useTranslation} from 'react-i18next';
import {ScrollView, StyleSheet, View} from 'react-native';
import Animated from 'react-native-reanimated';

import {ArrowRightIcon} from '#/assets/icons/ArrowRightIcon';
import {EText} from '#/core/constants/enumerations/EText';
import {horizontalScale, moderateScale, verticalScale} from '#/core/scaling/scaling';
import {useAppSelector} from '#/core/store/hooks';
import {useColorTheme} from '#/core/theme/useColorTheme';
import {selectorHasPersonalCollection} from '#/state/profile/userSelectors';
import {PressableScale} from '#/ui/controls/PressableScale';
import {useStyles} from '#/ui/styles/useStyles';
import {CustomText} from '#/ui/text/CustomText';

import {CategoryBullet} from '../search/CategoryBullets';

const TAGS_PANEL_DESIGN_HEIGHT = 400;
const BAR_HEIGHT = 44;

/** The viewer's own collection, or a tag as the index stores it. */
export type Choice = {kind: 'collection'} | {kind: 'tag'; value: string};

type Props = {
  tagsOpen: boolean;
  /** For the bar and the open panel together. */
  room: number;
  toggleTags: () => void;
  tagTitles: readonly string[];
  choice: Choice;
  /** Something else than at the start is chosen. */
  isNarrowed: boolean;
  isDubbedAvailable: boolean;
  isDubbedChosen: boolean;
  onChoose: (choice: Choice) => void;
  onToggleDubbed: () => void;
  onReset: () => void;
};

/** What to narrow the list to: closed it says what was chosen. */
export function TagsSelectSection({
  tagsOpen,
  room,
  toggleTags,
  tagTitles,
  choice,
  isNarrowed,
  isDubbedAvailable,
  isDubbedChosen,
  onChoose,
  onToggleDubbed,
  onReset,
}: Props) {
  const {t} = useTranslation();
  const {theme} = useColorTheme();
  const styles = useStyles(createStyles);
  const hasPersonalCollection = useAppSelector(selectorHasPersonalCollection);
  const panelHeight = tagsOpen ? Math.min(TAGS_PANEL_DESIGN_HEIGHT, room - BAR_HEIGHT) : 0;
  const chosen = [
    choice.kind === 'tag' && choice.value,
    choice.kind === 'collection' && t('myCollection'),
    isDubbedChosen && t('dubbedBadge'),
  ].filter(Boolean);
  return (
    <View style={styles.section}>
      <View style={styles.bar}>
        <PressableScale
          testID="categories_filter_btn"
          accessibilityLabel={t('filterSeries')}
          accessibilityState={{expanded: tagsOpen}}
          style={styles.toggle}
          onPress={toggleTags}
        >
          <CustomText
            text={chosen.join(' · ') || t('filterSeries')}
            type={EText.HeadlineBold}
            color={theme.textPrimary}
            numberOfLines={1}
            addStyles={styles.chosen}
          />
          <Animated.View style={[turning, {transform: [{rotate: tagsOpen ? '270deg' : '90deg'}]}]}>
            <ArrowRightIcon width={18} color={theme.iconPrimary} />
          </Animated.View>
        </PressableScale>
        {isNarrowed && (
          <PressableScale testID="categories_clear_btn" hitSlop={10} onPress={onReset}>
            <CustomText text={t('clearFilter')} type={EText.CaptionRegular} color="#9FBFFF" />
          </PressableScale>
        )}
      </View>
      <Animated.View style={[styles.panel, growing, {maxHeight: panelHeight}]} aria-hidden={!tagsOpen}>
        {tagsOpen && (
          <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.options}>
            {hasPersonalCollection && (
              <CategoryBullet
                text={t('myCollection')}
                isActive={choice.kind === 'collection'}
                testID="categories_collection"
                onPress={() => onChoose({kind: 'collection'})}
              />
            )}
            {isDubbedAvailable && (
              <CategoryBullet
                text={t('dubbedBadge')}
                isActive={isDubbedChosen}
                testID="categories_dubbed"
                onPress={onToggleDubbed}
              />
            )}
            {tagTitles.map((value, index) => (
              <CategoryBullet
                key={value}
                text={value}
                isActive={choice.kind === 'tag' && choice.value === value}
                testID={`categories_tag_${index + 1}`}
                onPress={() => onChoose({kind: 'tag', value})}
              />
            ))}
          </ScrollView>
        )}
      </Animated.View>
    </View>
  );
}

const evenly = {transitionDuration: 200, transitionTimingFunction: 'linear'} as const;
const turning = {...evenly, transitionProperty: 'transform'} as const;
const growing = {...evenly, transitionProperty: 'maxHeight'} as const;

const createStyles = () =>
  StyleSheet.create({
    section: {zIndex: 2, marginBottom: verticalScale(8)},
    bar: {flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 16},
    toggle: {flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: BAR_HEIGHT},
    chosen: {flexShrink: 1},
    panel: {
      position: 'absolute',
      top: '100%',
      left: 0,
      right: 0,
      overflow: 'hidden',
      borderRadius: moderateScale(12),
      backgroundColor: '#1F2024',
    },
    options: {
      flexDirection: 'row',
      flexWrap: 'wrap',
      gap: moderateScale(10),
      padding: horizontalScale(16),
    },
  });
