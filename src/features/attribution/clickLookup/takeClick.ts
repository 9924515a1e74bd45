import {AnalyticsModule} from '#/analytics/AnalyticsModule';
import {USER_PROPERTIES} from '#/analytics/USER_PROPERTIES';
import {withoutCredentials} from '#/analytics/withoutCredentials';
import {type ConversionData} from '#/core/records/ConversionData';
import {dispatch, getState} from '#/core/store/appStore';
import {isUtilityDeepLinkScreen} from '#/navigation/links/deepLinkScreens';
import {selecterConversionData} from '#/state/profile/userSelectors';
import {setConversionData, setIsOrganic} from '#/state/profile/userSlice';

import {hasTarget} from '../conversionDataRules';
import {getKelvoranLinkTarget, isKelvoranFreshInstall} from '../creator/kelvoranLinks';
import {logKelvoranLinkOpened} from '../creator/logKelvoranLinkOpened';
import {attributeUser} from '../late/attributeUser';
import {reportDeepLinkValue} from '../late/reportDeepLinkValue';
import {extractSeriesKeyFromDeepLink} from '../links/seriesKeys';
import {leaveToOnboarding} from '../routing/leaveToOnboarding';
import {
  buildDls2sPayloadSignature,
  type Dls2sClickEvent,
  flattenDls2sClickEvent,
  parseDls2sClickTimestampMs,
} from './clickEvent';
import {isClickProcessed, markClickProcessed} from './processedClicks';

/** Describes the viewer by the click that brought them, and has what it names opened. Each click counts once. */
export function takeClick(clickEvent: Dls2sClickEvent, onNewClick: () => void) {
  const click = flattenDls2sClickEvent(clickEvent);
  const shown = withoutCredentials(click);
  const signature = buildDls2sPayloadSignature(shown);
  if (isUtilityDeepLinkScreen(click.screen)) {
    markClickProcessed(signature);
    return;
  }
  const analytics = AnalyticsModule.getInstance();
  const text = JSON.stringify(shown);
  analytics.setUserProperty('af_fetcher_data', text);
  if (isClickProcessed(signature)) return;
  onNewClick();

  const {deep_link_value: deepLinkValue = '', campaign, af_channel: channel} = click;
  const isNewInstall = isKelvoranFreshInstall(getState());
  const {screen, ...target} = isNewInstall ? getKelvoranLinkTarget({deepLinkValue, campaign}) : {};
  const deepLinkSeriesKey = extractSeriesKeyFromDeepLink(deepLinkValue) ?? target.deepLinkSeriesKey;
  dispatch(leaveToOnboarding({screen, deepLinkSeriesKey}));
  if (isNewInstall) logKelvoranLinkOpened({campaign, channel, deepLinkValue, isNewInstall});

  dispatch(setIsOrganic(false));
  analytics.setUserProperty(USER_PROPERTIES.LATE_ATTRIBUTED_DATA, text);
  attributeUser({...click, data: click});
  reportDeepLinkValue(deepLinkValue, true);
  analytics.setUserProperty(USER_PROPERTIES.CURRENT_DEEP_LINK_VALUE, shown.deep_link_value);
  const clickTimestamp = parseDls2sClickTimestampMs(click.timestamp);
  if (screen || deepLinkSeriesKey)
    offer({deepLinkSeriesKey, screen, isFetcherFallback: true, clickTimestamp});
  markClickProcessed(signature);
}

/** What another link wants opened goes first. An install that names nothing keeps what else it told. */
function offer(record: ConversionData) {
  const pending = selecterConversionData(getState());
  const isTaken =
    pending &&
    !pending.isFetcherFallback &&
    (hasTarget(pending) || pending.custom_token || pending.isClipboardFallback);
  if (!isTaken) dispatch(setConversionData({...(pending?.isInstallConversion && pending), ...record}));
}
