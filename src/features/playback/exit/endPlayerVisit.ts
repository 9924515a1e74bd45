import {dispatch} from '#/core/store/appStore';
import {playerClosed} from '#/state/playback/playerActions';

/** Every way out runs it. */
export const endPlayerVisit = () => void dispatch(playerClosed());
