import {clockControls} from '../src/platform/clock/clock';

afterAll(() => clockControls.stopTimers());
