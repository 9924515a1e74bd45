import {createSlice} from '@reduxjs/toolkit';

import {appLaunchParamsUtils} from '#/core/launchParameters/appLaunchParamsUtils';
import {type SlicePersistence} from '#/core/store/SlicePersistence';
import {clock} from '#/platform/clock/clock';
import {clearUserReducer} from '#/state/profile/accountActions';

import {getServerTimeStampRequest} from './rewardsRequests';

/** The last server time and the device time when it came, in ms since 1970. */
type RewardsState = {serverTimeStamp: number | null; serverTimeFetchedAt: number | null};

declare module '#/core/store/RootState' {
  interface RootState {
    Rewards: RewardsState;
  }
}

const initialState: RewardsState = {serverTimeStamp: null, serverTimeFetchedAt: null};

export const rewardsPersistence: SlicePersistence<RewardsState> = {
  fields: {
    serverTimeStamp: 'kept',
    serverTimeFetchedAt: 'kept',
  },
};

/** What the last answer says now, by the time that the device has counted since. */
const carryOn = ({serverTimeStamp, serverTimeFetchedAt}: RewardsState): RewardsState =>
  serverTimeStamp === null || serverTimeFetchedAt === null
    ? initialState
    : {
        serverTimeStamp: serverTimeStamp + clock.now() - serverTimeFetchedAt,
        serverTimeFetchedAt: clock.now(),
      };

export const {name: rewardsName, reducer: rewardsReducer} = createSlice({
  name: 'Rewards',
  initialState,
  reducers: {},
  extraReducers: builder =>
    builder
      .addCase(clearUserReducer, () => initialState)
      .addCase(getServerTimeStampRequest.fulfilled, (_, {payload}) => ({
        serverTimeStamp: payload.timestamp,
        serverTimeFetchedAt: clock.now(),
      }))
      // Who comes back after a night must not read lists by the time at which they left.
      .addCase(getServerTimeStampRequest.pending, carryOn)
      .addCase(getServerTimeStampRequest.rejected, state =>
        state.serverTimeStamp === null
          ? {
              serverTimeStamp: appLaunchParamsUtils.applyServerTimeOffset(clock.now()),
              serverTimeFetchedAt: clock.now(),
            }
          : carryOn(state),
      ),
});
