import {dispatch, getState} from '#/core/store/appStore';
import {selectorLogs} from '#/state/logs/logsSelectors';
import {setLogs} from '#/state/logs/logsSlice';
import {selectorCheatsEnabled} from '#/state/qa/cheatsSelectors';

/** Puts a line on top of the tester menu's log, while that menu is on. */
export function writeTesterLog(createLine: () => string) {
  const state = getState();
  if (selectorCheatsEnabled(state)) dispatch(setLogs([createLine(), ...selectorLogs(state)]));
}
