export type TaskState = 'initial' | 'waiting' | 'running' | 'suspended' | 'completed' | 'failed';

export type TaskEvent =
  | 'resume'
  | 'suspend'
  /** Its turn has come. */
  | 'start'
  /** The network is gone. */
  | 'interrupt'
  | 'complete'
  | 'fail'
  /** The app was closed meanwhile. */
  | 'restart';

/** The whole life of a download: what isn't listed changes nothing. */
export const taskStates: Record<TaskState, Partial<Record<TaskEvent, TaskState>>> = {
  initial: {resume: 'waiting', suspend: 'suspended'},
  // A file may be whole before the order to rest arrives, and the next order after that.
  waiting: {start: 'running', complete: 'completed', suspend: 'suspended', restart: 'suspended'},
  running: {
    complete: 'completed',
    fail: 'failed',
    interrupt: 'waiting',
    suspend: 'suspended',
    restart: 'suspended',
  },
  suspended: {resume: 'waiting', complete: 'completed'},
  failed: {resume: 'waiting'},
  completed: {},
};
