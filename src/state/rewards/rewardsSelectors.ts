import {type RootState} from '#/core/store/RootState';

export const selectorServerTimeStamp = (state: RootState) => state.Rewards.serverTimeStamp;
export const selectorServerTimeFetchedAt = (state: RootState) => state.Rewards.serverTimeFetchedAt;
