import {appState} from '#/platform/appState/appState';
import {clock, type CancelTimer} from '#/platform/clock/clock';
import {type VideoPlayer} from '#/platform/video/VideoEngine';

const LEAVING_PLAYER_LIVES_MS = 2_000;
/** Beside the three players round the viewer: decoders are few. */
const MOST_LEAVING_PLAYERS = 2;

const leavingPlayers = new Map<VideoPlayer, CancelTimer>();

function close(player: VideoPlayer) {
  leavingPlayers.get(player)?.();
  leavingPlayers.delete(player);
  player.close({stopPip: appState.current() === 'active'});
}

/** Its last picture stays for the rest of a swipe. Who swipes fast loses the oldest one early. */
export function schedulePlayerClose(player: VideoPlayer, delay = LEAVING_PLAYER_LIVES_MS) {
  player.pause();
  leavingPlayers.set(
    player,
    clock.after(delay, () => close(player)),
  );
  for (const oldest of leavingPlayers.keys()) {
    if (leavingPlayers.size <= MOST_LEAVING_PLAYERS) break;
    close(oldest);
  }
}
