import {crashReporter} from '../crashReporter/crashReporter';
import {applyScenario} from './scenarios';

const PARAMETER = 'scenario';

/** Opens the page anew: the running app would write its state back while it closes. */
export function startScenario(name: string) {
  const url = new URL(location.href);
  url.searchParams.set(PARAMETER, name);
  location.assign(url);
}

/** Prepares what the page's address asks for, before the app reads anything. A reload then goes on as usual. */
export function applyAskedScenario() {
  const url = new URL(location.href);
  const name = url.searchParams.get(PARAMETER);
  if (name === null) return;
  url.searchParams.delete(PARAMETER);
  // They have onboarding behind them.
  if (name === 'regular' || name === 'beginner') url.searchParams.set('skipOnboarding', 'true');
  history.replaceState(history.state, '', url);
  try {
    applyScenario(name);
  } catch (error) {
    crashReporter.recordError(error, 'localScenarioFailed');
    console.warn(error);
  }
}
