import {AnalyticsModule} from '#/analytics/AnalyticsModule';
import {anchorServerClock, dropServerClock} from '#/core/clock/serverClock';
import {AppConstants} from '#/core/constants/AppConstants';
import {ErrorIds} from '#/core/constants/ErrorIds';
import {ONE_SECOND_IN_MS} from '#/core/constants/time';
import {appLaunchParamsUtils} from '#/core/launchParameters/appLaunchParamsUtils';
import {setLastServerTime} from '#/core/storage/offlineStorage';
import {createRequest} from '#/core/store/createRequest';
import {type RootState} from '#/core/store/RootState';
import {clock} from '#/platform/clock/clock';
import {crashReporter} from '#/platform/crashReporter/crashReporter';
import {sendHttpRequest} from '#/platform/http/httpClient';
import {getServerTimeStampRequest} from '#/state/rewards/rewardsRequests';

async function requestServerTime() {
  const response = await sendHttpRequest({
    url: AppConstants.SERVER_TIME_ENDPOINT,
    headers: {
      Authorization: `Bearer ${AppConstants.SERVER_TIME_BEARER_TOKEN}`,
      Accept: 'application/json',
      'Content-Type': 'application/json',
    },
    timeoutMs: 10 * ONE_SECOND_IN_MS,
  });
  if (!response.ok) throw new Error(`Server time: status ${response.status}`);
  const {timestamp} = await response.json<{timestamp: unknown}>();
  if (!Number.isFinite(timestamp)) throw new Error('Server time: no timestamp');
  return timestamp as number;
}

/** Testers can put the app on the device's time or on one of their own. */
function chooseTime(
  serverTime: number,
  {useServerTime, chosenLocalTime, initialLocalTime}: RootState['Cheats'],
) {
  if (useServerTime) return {source: 'server_time', time: serverTime};
  if (!chosenLocalTime || !initialLocalTime) return {source: 'local_time', time: clock.now()};
  return {source: 'chosen_local_time', time: chosenLocalTime + clock.now() - initialLocalTime};
}

const setTimeSource = (source: string) =>
  AnalyticsModule.getInstance().setUserProperty('server_time_type', source);

export const getServerTimeStamp = createRequest(
  getServerTimeStampRequest,
  async (_, {getState, isRepeated}) => {
    crashReporter.log(ErrorIds.rewardsFetchServerTimeStampFailed);
    try {
      const {source, time} = chooseTime(await requestServerTime(), getState().Cheats);
      setTimeSource(source);
      const timestamp = appLaunchParamsUtils.applyServerTimeOffset(time);
      anchorServerClock(timestamp);
      setLastServerTime(timestamp);
      return {timestamp};
    } catch (error) {
      dropServerClock();
      setTimeSource('local_time_failed');
      if (!isRepeated) AnalyticsModule.getInstance().logEvent('get_server_time_failed');
      throw error;
    }
  },
  {errorId: ErrorIds.rewardsFetchServerTimeStampFailed, retries: true},
);
