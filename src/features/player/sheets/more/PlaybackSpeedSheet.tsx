import {type Ref, useImperativeHandle, useRef} from 'react';
import {useTranslation} from 'react-i18next';
import {StyleSheet, View} from 'react-native';

import {EText} from '#/core/constants/enumerations/EText';
import {horizontalScale, verticalScale} from '#/core/scaling/scaling';
import {useAppDispatch, useAppSelector, useAppStore} from '#/core/store/hooks';
import {useColorTheme} from '#/core/theme/useColorTheme';
import {selectorPlaybackSpeed} from '#/state/playback/playerSelectors';
import {setPlaybackSpeed} from '#/state/playback/playerSlice';
import {PressableScale} from '#/ui/controls/PressableScale';
import {type ModalHandle} from '#/ui/sheets/ModalHandle';
import {spacing} from '#/ui/styles/spacing';
import {type SheetEvents} from '#/ui/sheets/useSheetLife';
import {useStyles} from '#/ui/styles/useStyles';
import {CustomText} from '#/ui/text/CustomText';

import {PlayerSheet} from '../frame/PlayerSheet';
import {SheetTitle} from '../frame/SheetTitle';
import {type ChoiceSheetHandle} from '../options/ChoiceSheet';
import {MarkSlider} from './MarkSlider';
import {logMoreAnswer, logMoreQuestion} from './moreMenuEvents';
import {getSpeedLabel, getSpeedOption, PLAYBACK_SPEEDS} from './playbackSpeeds';

type Props = Pick<SheetEvents, 'onShown' | 'onClosing' | 'onDismiss' | 'onLeave'> & {
  ref: Ref<ChoiceSheetHandle>;
  maxWidth?: number;
  /** With every change; playback follows the store. */
  onChange: () => void;
};

export function PlaybackSpeedSheet({ref, maxWidth, onChange, onDismiss, onLeave, ...events}: Props) {
  const {t} = useTranslation();
  const {theme} = useColorTheme();
  const styles = useStyles(createStyles);
  const store = useAppStore();
  const dispatch = useAppDispatch();
  const speed = useAppSelector(selectorPlaybackSpeed);
  const sheet = useRef<ModalHandle>(null);
  const close = () => sheet.current?.dismiss();
  const describe = () => ({option: getSpeedOption(selectorPlaybackSpeed(store.getState()))});

  function open() {
    sheet.current?.present();
    logMoreQuestion('player_speed', describe());
  }
  useImperativeHandle(ref, () => ({onOpen: open, onClose: close}));

  function choose(index: number) {
    dispatch(setPlaybackSpeed(PLAYBACK_SPEEDS[index]!));
    onChange();
  }
  return (
    <PlayerSheet
      {...events}
      ref={sheet}
      title={t('playbackSpeed')}
      maxWidth={maxWidth}
      isContentDraggable={false}
      backdropOpacity={0.8}
      testID="player_playback_speed_modal"
      header={
        <SheetTitle
          title={t('playbackSpeed')}
          iconSize={28}
          testIDPrefix="player_playback_speed"
          onClose={onLeave ?? close}
        />
      }
      onDismiss={() => {
        logMoreAnswer('player_speed', describe());
        onDismiss?.();
      }}
      onLeave={onLeave}
    >
      <View style={styles.body}>
        <View style={styles.labels}>
          {PLAYBACK_SPEEDS.map((option, index) => {
            const label = getSpeedLabel(option);
            const testID = `player_playback_speed_${label.replace('.', '_')}_btn`;
            return (
              <PressableScale
                key={option}
                testID={testID}
                accessibilityLabel={testID}
                accessibilityState={{selected: option === speed}}
                hitSlop={spacing.small}
                focusRingRadius={8}
                style={styles.label}
                onPress={() => choose(index)}
              >
                <CustomText
                  text={label}
                  type={EText.SubHeadMedium}
                  color={option === speed ? theme.textPrimary : theme.textSecondary}
                />
              </PressableScale>
            );
          })}
        </View>
        <View style={styles.slider}>
          <MarkSlider
            count={PLAYBACK_SPEEDS.length}
            index={PLAYBACK_SPEEDS.findIndex(option => option === speed)}
            valueText={getSpeedLabel(speed)}
            testID="player_playback_speed_thumb"
            onSlide={choose}
          />
        </View>
      </View>
    </PlayerSheet>
  );
}

const createStyles = () =>
  StyleSheet.create({
    body: {marginTop: verticalScale(spacing.small), marginHorizontal: horizontalScale(spacing.small)},
    labels: {flexDirection: 'row'},
    label: {flex: 1, alignItems: 'center', paddingVertical: verticalScale(spacing.tight)},
    // From the middle of the first label to that of the last one.
    slider: {paddingHorizontal: `${100 / (2 * PLAYBACK_SPEEDS.length)}%`},
  });
