import {type RootState} from '#/core/store/RootState';

export const selectorLogs = (state: RootState) => state.Logs.logs;
