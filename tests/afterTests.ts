import {clockControls} from '../src/platform/clock/clock';
import {findMissingIndexes} from './findMissingIndexes';

clockControls.stopTime();

afterAll(() => clockControls.stopTimers());

// Not every test has loaded them.
afterAll(() => expect(findMissingIndexes(globalThis.localServices?.documents.queries() ?? [])).toEqual([]));
