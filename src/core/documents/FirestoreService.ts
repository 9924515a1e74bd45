import {ONE_SECOND_IN_MS} from '#/core/constants/time';

import * as actions from './documentActions';
import * as listeners from './documentListeners';
import * as reads from './documentReads';
import {getFromServer} from './getFromServer';
import {readFields} from './readDocument';

/**
 * What features read and write documents through. Every failure of the database reaches the caller, except
 * a listener's: it subscribes again.
 */
export const FirestoreService = {
  /** For reads that must not give up early. */
  LONG_SERVER_READ_WAIT_MS: 15 * ONE_SECOND_IN_MS,
  getFromServer,
  readFields,
  ...reads,
  ...actions,
  ...listeners,
};
