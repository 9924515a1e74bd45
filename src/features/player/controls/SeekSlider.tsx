import {type ReactNode, useSyncExternalStore} from 'react';
import {useTranslation} from 'react-i18next';

import {type PlaybackProgress} from '#/features/playback/controls/PlaybackProgress';
import {FocusableView} from '#/ui/focus/FocusableView';
import {formatSeconds} from '#/ui/format/formatSeconds';

type Props = {
  testID: string;
  progress: PlaybackProgress;
  onSeek: (position: number) => void;
  children: ReactNode;
};

const KEY_STEP = 5;

/** The seek bar for keyboards and screen readers. */
export function SeekSlider({testID, progress, onSeek, children}: Props) {
  const {t} = useTranslation();
  // Whole seconds: it renders no more often than its value is read out.
  const position = useSyncExternalStore(progress.subscribe, () => Math.floor(progress.get().position));
  const duration = useSyncExternalStore(progress.subscribe, () => Math.floor(progress.get().duration));
  const step = (seconds: number) => onSeek(Math.min(duration, Math.max(0, position + seconds)));
  return (
    <FocusableView
      testID={testID}
      role="slider"
      aria-label={t('playedTime')}
      aria-valuemin={0}
      aria-valuemax={duration}
      aria-valuenow={position}
      aria-valuetext={formatSeconds(position)}
      accessibilityActions={[{name: 'increment'}, {name: 'decrement'}]}
      onAccessibilityAction={({nativeEvent}) =>
        step(nativeEvent.actionName === 'increment' ? KEY_STEP : -KEY_STEP)
      }
      onArrowKey={direction => step(direction === 'next' ? KEY_STEP : -KEY_STEP)}
    >
      {children}
    </FocusableView>
  );
}
