import {LoadingCurtain} from './curtain/LoadingCurtain';
import {useArrivingSeries} from './exit/useArrivingSeries';

/** What belongs to onboarding and lies above its screens, or outlives them. */
export function OnboardingCompanion() {
  useArrivingSeries();
  return <LoadingCurtain />;
}
