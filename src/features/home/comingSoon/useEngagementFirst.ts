import {useEngagementModal} from '#/features/engagement/sheets/useEngagementModal';
import {clock} from '#/platform/clock/clock';

/** The engagement sheet slides away first. */
const REFUSAL_DELAY_MS = 350;

/**
 * Whoever looks forward to a series may want to hear of it: they are asked before they get what they pressed. They
 * still get it after a refusal.
 */
export function useEngagementFirst(place: string) {
  const {openEngagementModal} = useEngagementModal({allowMultipleShowsPerSession: true});
  return function askBefore(goOn: () => void) {
    const onCloseButtonPress = () => void clock.after(REFUSAL_DELAY_MS, goOn);
    if (!openEngagementModal({place, onCloseButtonPress})) goOn();
  };
}
