import {createSlice, type PayloadAction} from '@reduxjs/toolkit';

import {type SlicePersistence} from '#/core/store/SlicePersistence';

/** Lines for testers, newest first. */
type LogsState = {logs: string[]};

declare module '#/core/store/RootState' {
  interface RootState {
    Logs: LogsState;
  }
}

const KEPT_LINES = 500;

const initialState: LogsState = {logs: []};

export const logsPersistence: SlicePersistence<LogsState> = {
  fields: {
    logs: 'kept',
  },
};

export const {
  name: logsName,
  reducer: logsReducer,
  actions: {setLogs},
} = createSlice({
  name: 'Logs',
  initialState,
  reducers: {
    setLogs(state, {payload}: PayloadAction<string[]>) {
      state.logs = payload.slice(0, KEPT_LINES);
    },
  },
});
