import {crashReporter} from '#/platform/crashReporter/crashReporter';

/** A trail of what attribution decided. Name no link here: it may carry a sign-in token. */
export const logAttr = (message: string) => crashReporter.log(`ATTR ${message}`);
