import {createSignal} from '../signal';

const taken = createSignal();

/** Browsers keep screenshots to themselves. */
export const screenshots = {subscribe: taken.subscribe};

export const screenshotsControls = {take: () => taken.emit()};
