/*
 * Applies a scenario within the running app, and only then asks for a rerender.
 */
import {deviceEvents} from '../deviceEvents/deviceEvents';
import {applyScenario} from './scenarios';

export function startScenario(name: string) {
  applyScenario(name);
  deviceEvents.emit('rerenderApp');
}

export const applyAskedScenario = () => undefined;
