import {clock, type CancelTimer} from '#/platform/clock/clock';
import {type VideoPlayer} from '#/platform/video/VideoPlayer';

const LEAVING_PLAYER_LIVES_MS = 2_000;
/** Beside the three players round the viewer: decoders are few. */
const MOST_LEAVING_PLAYERS = 2;

type Leaving = {cancel: CancelTimer; onClose: () => void};
const leavingPlayers = new Map<VideoPlayer, Leaving>();

function close(player: VideoPlayer) {
  const leaving = leavingPlayers.get(player);
  leavingPlayers.delete(player);
  leaving?.cancel();
  leaving?.onClose();
  player.close();
}

/** Its last picture stays for the rest of a swipe. Who swipes fast loses the oldest one early. */
export function schedulePlayerClose(
  player: VideoPlayer,
  onClose: () => void,
  delay = LEAVING_PLAYER_LIVES_MS,
) {
  player.pause();
  leavingPlayers.set(player, {cancel: clock.after(delay, () => close(player)), onClose});
  for (const oldest of leavingPlayers.keys()) {
    if (leavingPlayers.size <= MOST_LEAVING_PLAYERS) break;
    close(oldest);
  }
}
