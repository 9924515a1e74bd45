/*
 * Lets the viewer edit a name, preferences and an avatar in one draft. Each control reads its
 * value from useProfileDraft and writes back through change, so nothing is stored while they edit.
 * The rest of what the draft hook returns goes to useSaveOnLeave, whose result decides whether a
 * loader covers the screen. The preferences have their own sheet, which passes on a choice only
 * when one of its buttons is pressed.
 */
import {type ReactNode, useEffect, useRef} from 'react';
import {useTranslation} from 'react-i18next';
import {StyleSheet, View} from 'react-native';
import Animated from 'react-native-reanimated';

import {AnalyticsModule} from '#/analytics/AnalyticsModule';
import {EText} from '#/core/constants/enumerations/EText';
import {CONTROL_MAX_WIDTH} from '#/core/scaling/layoutConstants';
import {horizontalScale, verticalScale} from '#/core/scaling/scaling';
import {useColorTheme} from '#/core/theme/useColorTheme';
import {Loader} from '#/ui/controls/Loader';
import {TitledScreen} from '#/ui/screens/TitledScreen';
import {useKeyboardLift} from '#/ui/screens/useKeyboardLift';
import {type ModalHandle} from '#/ui/sheets/ModalHandle';
import {ScreenWithSheets} from '#/ui/sheets/ScreenWithSheets';
import {useStyles} from '#/ui/styles/useStyles';
import {CustomText} from '#/ui/text/CustomText';
import {TextInputField} from '#/ui/text/TextInputField';

import {AvatarSection} from './AvatarSection';
import {PreferencesModal} from './PreferencesModal';
import {PreferencesRow} from './PreferencesRow';
import {useProfileDraft} from './useProfileDraft';
import {useSaveOnLeave} from './useSaveOnLeave';

const PLACE = 'Me Tab';
const LONGEST_NAME = 60;

/**
 * The details are spread last, so a caller's entry would replace place or id if it used the same
 * key.
 */
const log = (name: 'section_shown' | 'question_answered', details: object = {}) =>
  AnalyticsModule.getInstance().logEvent(name, {place: PLACE, id: 'Customize Profile', ...details});

/** How the viewer is called and looks here, and what they like. It is saved when they leave. */
export function CustomizeProfileScreen() {
  const {t} = useTranslation();
  const styles = useStyles(createStyles);
  // The rest object holds isChanged, save and showSaved, which is what useSaveOnLeave gets to work
  // with. A new member of the draft hook would land there as well unless it is picked out here.
  const {avatarUrl, name, preferences, change, ...changes} = useProfileDraft();
  const isSaving = useSaveOnLeave(changes);
  const sheet = useRef<ModalHandle>(null);
  const lift = useKeyboardLift(true, 0);

  // The empty dependency list ties the event to mounting, so typing or choosing doesn't log it
  // again.
  useEffect(() => log('section_shown'), []);
  // The name goes into the draft just as it is typed, spaces included; trimming here would make it
  // impossible to type a space between two words. The draft trims it when comparing and saving.
  return (
    <ScreenWithSheets
      sheets={
        <PreferencesModal
          ref={sheet}
          preferences={preferences}
          place={PLACE}
          onChoose={chosen => change({preferences: chosen})}
        />
      }
    >
      <Animated.View style={[styles.screen, lift]}>
        <TitledScreen
          title={t('customizeProfile')}
          testID="customize_profile_screen"
          backButtonTestID="customize_profile_back_btn"
          contentStyle={styles.content}
          cover={isSaving && <Loader />}
        >
          <Labelled text={t('yourName')}>
            <TextInputField
              value={name}
              placeholder={t('addYourName')}
              maxLength={LONGEST_NAME}
              autoComplete="nickname"
              returnKeyType="done"
              showClearIcon
              testID="customize_name_input"
              onChangeText={text => change({name: text})}
            />
          </Labelled>
          <Labelled text={t('myPreferences')}>
            <PreferencesRow preferences={preferences} onPress={() => sheet.current?.present()} />
          </Labelled>
          <AvatarSection
            selectedAvatarUrl={avatarUrl}
            onSelect={(url, option, place) => {
              change({avatarUrl: url});
              // Logged for each press, also on the avatar that is already selected. The value is
              // the place within the set, so it means something only together with option.
              log('question_answered', {type: 'avatar', option, value: place});
            }}
          />
        </TitledScreen>
      </Animated.View>
    </ScreenWithSheets>
  );
}

/**
 * Brings its own side padding, because the screen's content has none: the avatar rows need the
 * full width to scroll through.
 */
function Labelled({text, children}: {text: string; children: ReactNode}) {
  const {theme} = useColorTheme();
  const styles = useStyles(createLabelStyles);
  return (
    <View style={styles.block}>
      <CustomText text={text} type={EText.HeadlineMedium} color={theme.textPrimary} />
      {children}
    </View>
  );
}

const createLabelStyles = () =>
  StyleSheet.create({block: {gap: verticalScale(8), paddingHorizontal: horizontalScale(16)}});

/**
 * The full width is needed beside alignSelf center, which would otherwise shrink the content to
 * its widest child. CONTROL_MAX_WIDTH then caps it on wide screens.
 */
const createStyles = () =>
  StyleSheet.create({
    screen: {flex: 1},
    content: {
      gap: verticalScale(20),
      width: '100%',
      maxWidth: CONTROL_MAX_WIDTH,
      alignSelf: 'center',
      paddingVertical: verticalScale(24),
    },
  });
