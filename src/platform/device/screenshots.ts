import {createSignal} from '../signal';

const taken = createSignal();

/** Tells that the viewer took a screenshot, without the picture. The native side of it isn't built yet. */
export const screenshots = {subscribe: taken.subscribe};

export const screenshotsControls = {take: () => taken.emit()};
