import {dispatch, getState} from '#/core/store/appStore';
import {selectorCheatsEnabled} from '#/qa/state/cheatsSelectors';

import {selectorLogs} from './state/logsSelectors';
import {setLogs} from './state/logsSlice';

/** Puts a line on top of the tester menu's log, while that menu is on. */
export function writeTesterLog(line: string) {
  const state = getState();
  if (selectorCheatsEnabled(state)) dispatch(setLogs([line, ...selectorLogs(state)]));
}
