import {type ParamListBase} from '@react-navigation/native';
import {type NativeStackNavigationProp} from '@react-navigation/native-stack';

import {clock} from '#/platform/clock/clock';

const LONGEST_OPENING = 700;

/** Runs once a stack has moved its screen in. A browser never tells, so there a moment has to do. */
export function afterOpening(
  navigation: Pick<NativeStackNavigationProp<ParamListBase>, 'addListener'>,
  run: () => void,
) {
  function finish() {
    cancel();
    run();
  }
  function cancel() {
    cancelTimer();
    unsubscribe();
  }
  const cancelTimer = clock.after(LONGEST_OPENING, finish);
  const unsubscribe = navigation.addListener('transitionEnd', ({data}) => {
    if (!data.closing) finish();
  });
  return cancel;
}
