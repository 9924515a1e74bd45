import {type DownloadStatus} from '#/core/records/DownloadEpisode';
import {type TaskState} from '#/platform/downloads/taskStates';

type Traits = {
  /** The states of the episode's task that it stands for. */
  taskStates: readonly TaskState[];
  /** More of it is to come without the viewer. */
  isOnItsWay: boolean;
  /** What a touch on the episode does where downloads are chosen; a held one can't be chosen again. */
  choice: 'held' | 'retry';
};

/** What a download can be, for all who show one. */
export const downloadStatuses: Record<DownloadStatus, Traits> = {
  queued: {taskStates: ['initial', 'waiting'], isOnItsWay: true, choice: 'held'},
  downloading: {taskStates: ['running'], isOnItsWay: true, choice: 'held'},
  paused: {taskStates: ['suspended'], isOnItsWay: false, choice: 'held'},
  completed: {taskStates: ['completed'], isOnItsWay: false, choice: 'held'},
  failed: {taskStates: ['failed'], isOnItsWay: false, choice: 'retry'},
};

const byTaskState = Object.fromEntries(
  Object.entries(downloadStatuses).flatMap(([status, {taskStates}]) =>
    taskStates.map(state => [state, status]),
  ),
) as Record<TaskState, DownloadStatus>;

export const toDownloadStatus = (state: TaskState) => byTaskState[state];
