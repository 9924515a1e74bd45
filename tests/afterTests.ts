import {clockControls} from '../src/platform/clock/clock';

clockControls.stopTime();

afterAll(() => clockControls.stopTimers());
