import {writeTesterLog} from '#/analytics/writeTesterLog';
import {clock} from '#/platform/clock/clock';

type Details = Readonly<Record<string, unknown>>;

/** What the form about the app's quality decides, for testers. */
export function logPq(message: string, details?: Details) {
  writeTesterLog(() => {
    const time = new Date(clock.now()).toLocaleString();
    return `${time}: [PQ] ${message}${details ? ` ${JSON.stringify(details)}` : ''}`;
  });
}
