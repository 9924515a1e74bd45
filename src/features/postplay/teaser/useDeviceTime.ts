import {ONE_SECOND_IN_MS} from '#/core/constants/time';
import {useAppSelector} from '#/core/store/hooks';
import {clock} from '#/platform/clock/clock';
import {getServerNow} from '#/state/app/getServerNow';

/** When a moment of the server's time comes by the device's clock, which may be wrong: exact to a second. */
export function useDeviceTime(serverTime: number) {
  const secondsAhead = useAppSelector(state =>
    Math.round((getServerNow(state) - clock.now()) / ONE_SECOND_IN_MS),
  );
  return serverTime - secondsAhead * ONE_SECOND_IN_MS;
}
