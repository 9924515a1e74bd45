import {AnalyticsModule} from '#/analytics/AnalyticsModule';
import {ErrorIds} from '#/core/constants/ErrorIds';
import {type ConversionData} from '#/core/records/ConversionData';
import {type AppDispatch, type RootState} from '#/core/store/RootState';
import {isOnHomeRoute, Navigation} from '#/navigation/Navigation';
import {clipboard} from '#/platform/clipboard/clipboard';
import {crashReporter} from '#/platform/crashReporter/crashReporter';
import {selecterConversionData, selectorIsOrganic} from '#/state/profile/userSelectors';
import {setOnboardingSeriesId} from '#/state/profile/userSlice';

import {hasAppsflyerFetcherAttributed, tryAppsflyerFetcher} from '../clickLookup/appsflyerFetcher';
import {CLEARED} from '../routing/clearConversionData';
import {isShortLink, parseOnelinkUrl} from './parseOnelinkUrl';
import {processOnelinkData} from './processOnelinkData';

let lastAsked: ConversionData | undefined;

/**
 * Whoever tapped a short link before the app was there may still have it in the clipboard. Asked for a record
 * that names nothing; once another one has come, the clipboard has no say any more.
 */
export const handleClipboardFallback =
  (record: ConversionData) => async (dispatch: AppDispatch, getState: () => RootState) => {
    // A cleared record means that a link was followed in this run. The same record is routed several times.
    if (record === CLEARED || record === lastAsked) return;
    lastAsked = record;
    const isPending = () => selecterConversionData(getState()) === record;
    const leaveToOnboarding = () => {
      if (isPending()) dispatch(setOnboardingSeriesId('onboarding'));
    };
    try {
      // Some systems let nobody read it unasked: then there is nothing in it.
      const text = await clipboard.read().catch(() => '');
      if (!isShortLink(text)) {
        leaveToOnboarding();
        return;
      }
      const link = parseOnelinkUrl(text);
      if (!link) return;
      AnalyticsModule.getInstance().logEvent('question_answered', {
        id: 'Clipboard_Paste',
        place: getClipboardPastePlace(),
        type: 'option',
        value: 'allow',
      });
      await tryAppsflyerFetcher();
      if (hasAppsflyerFetcherAttributed()) leaveToOnboarding();
      else if (isPending()) dispatch(processOnelinkData(link, !selectorIsOrganic(getState())));
      await clipboard.write('');
    } catch (error) {
      leaveToOnboarding();
      crashReporter.recordError(error, ErrorIds.useOnelinkFallback_handleClipboardFallback);
    }
  };

function getClipboardPastePlace() {
  const name = Navigation.getCurrentRouteName();
  return !name || isOnHomeRoute() ? 'Home' : name.charAt(0).toUpperCase() + name.slice(1);
}
