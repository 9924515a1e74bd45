/*
 * Offers the preference groups as chips in a sheet and works on a draft of its own. Presenting the
 * sheet copies the current preferences into the draft, chips change only the draft, and a button
 * hands the resulting ids to onChoose and closes the sheet. Closing it in another way leaves the
 * caller's preferences as they were. Showing, answering and leaving are reported through one
 * question.
 */
import {type Ref, useImperativeHandle, useRef, useState} from 'react';
import {useTranslation} from 'react-i18next';
import {StyleSheet, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {useQuestion} from '#/analytics/hooks/useQuestion';
import {EText} from '#/core/constants/enumerations/EText';
import {getSheetWidth, horizontalScale, moderateScale, verticalScale} from '#/core/scaling/scaling';
import {useColorTheme} from '#/core/theme/useColorTheme';
import {PromptSheet} from '#/navigation/modals/PromptSheet';
import {Button} from '#/ui/controls/Button';
import {useDimensions} from '#/ui/dimensions/DimensionsContext';
import {GradientView} from '#/ui/effects/GradientView';
import {type ModalHandle} from '#/ui/sheets/ModalHandle';
import {PROMPT_GROUND} from '#/ui/sheets/promptGround';
import {useStyles} from '#/ui/styles/useStyles';
import {CustomText} from '#/ui/text/CustomText';

import {PreferenceChip} from './PreferenceChip';
import {PREFERENCE_ALL_ID} from './preferences';
import {usePreferenceGroups} from './usePreferenceGroups';

type Props = {
  /**
   * The caller gets an object made here, not the inner sheet's handle, because presenting has to
   * reset the draft first.
   */
  ref: Ref<ModalHandle>;
  /** The chosen ids. */
  preferences: readonly string[];
  place: string;
  onChoose: (preferences: string[]) => void;
};

const ID = 'My Preferences';

/** What the viewer likes to see. Nothing counts before one of its buttons is pressed. */
export function PreferencesModal({ref, preferences, place, onChoose}: Props) {
  const {t} = useTranslation();
  const {theme} = useColorTheme();
  // The styles depend on the window width and the bottom inset, so both are passed on to
  // createStyles.
  const styles = useStyles(createStyles, useDimensions().width, useSafeAreaInsets().bottom);
  const {groups} = usePreferenceGroups();
  const sheet = useRef<ModalHandle>(null);
  // The prop is only the first value; later changes to it reach the draft when the sheet is
  // presented.
  const [draft, setDraft] = useState(preferences);
  const question = useQuestion({place, id: ID});

  /** In the order of the groups, whatever was pressed first. */
  const chosen = groups.flatMap(({options}) => options.map(({id}) => id)).filter(id => draft.includes(id));

  // Both buttons end here. The ids come as an argument because "choose for me" ignores the draft
  // and sends just PREFERENCE_ALL_ID, while saving sends the chosen chips. An empty list is a
  // valid answer when saving.
  function answer(option: 'choose_for_you' | 'save', ids: string[]) {
    question.answer({option, value: ids.join(',')});
    onChoose(ids);
    sheet.current?.dismiss();
  }
  // Without a dependency list the handle is rebuilt after each render, so present always copies
  // the preferences of the latest one.
  useImperativeHandle(ref, () => ({
    present() {
      // Throws away what was pressed but not saved the last time the sheet was open.
      setDraft(preferences);
      sheet.current?.present();
    },
    dismiss: () => sheet.current?.dismiss(),
  }));
  // Works from the previous draft, so quick presses in a row all count. New ids go to the end,
  // which doesn't matter for the result: pressing fantasy and then new still saves new,fantasy,
  // since the content group comes before the style group.
  const toggle = (id: string) =>
    setDraft(ids => (ids.includes(id) ? ids.filter(other => other !== id) : [...ids, id]));
  // Ids without a chip drop out of chosen. If PREFERENCE_ALL_ID is the only stored one and no
  // genre has that id, no chip is checked, and saving at once gives an empty list. Leaving reports
  // the caller's preferences, not the draft.
  return (
    <PromptSheet
      ref={sheet}
      title={t('myPreferences')}
      testID="preferences_modal"
      onShown={() => question.show({option: 'choose_for_you/save/close', value: chosen.join(',')})}
      onDismiss={() => question.leave({option: 'close', value: preferences.join(',')})}
    >
      <GradientView colors={PROMPT_GROUND} style={styles.ground}>
        <View style={styles.handle} />
        <CustomText
          text={t('myPreferences')}
          type={EText.Title1Bold}
          color={theme.textPrimary}
          addStyles={styles.title}
        />
        {groups.map(({title, options}) => (
          <View key={title} style={styles.group}>
            <CustomText text={title} type={EText.SubHeadSemiBold} color={theme.textSecondary} />
            <View style={styles.chips}>
              {options.map(option => (
                <PreferenceChip
                  key={option.id}
                  title={option.title}
                  isChosen={draft.includes(option.id)}
                  testID={`preference_${option.id}`}
                  onPress={() => toggle(option.id)}
                />
              ))}
            </View>
          </View>
        ))}
        <View style={styles.buttons}>
          <Button
            text={t('chooseForMe')}
            btnColor="transparent"
            addStyles={[styles.button, {borderWidth: 1, borderColor: theme.textWhite30}]}
            testID="preferences_choose_for_you_btn"
            onPress={() => answer('choose_for_you', [PREFERENCE_ALL_ID])}
          />
          <Button
            text={t('save')}
            addStyles={styles.button}
            testID="preferences_save_btn"
            onPress={() => answer('save', chosen)}
          />
        </View>
      </GradientView>
    </PromptSheet>
  );
}

/**
 * The two buttons take 43% of the sheet's width each and space-between puts the rest in the
 * middle. With a sheet of 390 and unscaled sizes, each is about 168 wide; the side padding of 16
 * leaves 358, so some 22 stay between them. The safe inset is added to the bottom padding to keep
 * the buttons clear of the system area.
 */
const createStyles = (windowWidth: number, safeBottom: number) =>
  StyleSheet.create({
    ground: {
      gap: verticalScale(16),
      paddingTop: verticalScale(8),
      paddingHorizontal: horizontalScale(16),
      paddingBottom: safeBottom + verticalScale(16),
      borderTopLeftRadius: moderateScale(24),
      borderTopRightRadius: moderateScale(24),
    },
    handle: {
      alignSelf: 'center',
      width: 36,
      height: 4,
      borderRadius: 2,
      backgroundColor: 'rgba(255, 255, 255, 0.3)',
    },
    title: {textAlign: 'center'},
    group: {gap: verticalScale(8)},
    chips: {flexDirection: 'row', flexWrap: 'wrap', columnGap: 8, rowGap: 10},
    buttons: {flexDirection: 'row', justifyContent: 'space-between', marginTop: verticalScale(8)},
    button: {width: getSheetWidth(windowWidth) * 0.43},
  });
