import {clock} from './clock';

/** For work during which nothing is drawn: what answers the viewer's press is on the screen before it begins. */
export const afterNextFrame = (run: () => void) => void requestAnimationFrame(() => clock.after(0, run));
