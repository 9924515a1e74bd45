import {type ReactNode, useRef} from 'react';
import {StyleSheet} from 'react-native';

import {theme} from '#/core/theme/theme';
import {leavePlayer} from '#/features/playback/exit/leavePlayer';
import {WayBack} from '#/platform/back/WayBack';
import {SheetFocusGuard} from '#/ui/sheets/SheetFocusGuard';
import {SheetHost} from '#/ui/sheets/SheetHost';

import {usePlayerInFront} from './episodes/usePlayerInFront';
import {PlayerExit} from './keyboard/PlayerExit';

type Props = {
  testID: string;
  children: ReactNode;
  sheets: ReactNode;
  /** Before there is an episode to leave. */
  onLeave?: () => void;
};

/** The screen round a player. Its one way back leads out of the episode in view. */
export function PlayerFrame({testID, children, sheets, onLeave = leavePlayer}: Props) {
  const leave = useRef(onLeave);
  usePlayerInFront();
  return (
    <SheetHost>
      <WayBack onBack={() => leave.current()} />
      <SheetFocusGuard style={styles.screen} testID={testID}>
        <PlayerExit value={leave}>{children}</PlayerExit>
      </SheetFocusGuard>
      {sheets}
    </SheetHost>
  );
}

const styles = StyleSheet.create({screen: {flex: 1, backgroundColor: theme.bgPlayerPrimary}});
