/*
 * Carries the attribution SDK's events into the store and to analytics. The install's answer sets
 * the organic flag, UID and media source each time, but gives a record to open just on the first
 * launch; a link opened in the running app gives one when it names something. Success and failure
 * both end in finishStart, which tells the app that it needn't wait any longer. The install's data
 * and one held link are kept between events, so that whichever comes second sets off their
 * comparison.
 */
import {AnalyticsModule} from '#/analytics/AnalyticsModule';
import {markServiceInitEnd} from '#/analytics/spans/marks';
import {USER_PROPERTIES} from '#/analytics/USER_PROPERTIES';
import {ErrorIds} from '#/core/constants/ErrorIds';
import {appLaunchParamsUtils} from '#/core/launchParameters/appLaunchParamsUtils';
import {dispatch, getState} from '#/core/store/appStore';
import {attributionEvents} from '#/platform/attribution/AttributionBridge';
import {crashReporter} from '#/platform/crashReporter/crashReporter';
import {attributionBridge} from '#/platform/services';
import {setAppsflyerInit} from '#/state/app/appSlice';
import {
  selectorAppsFlyerUID,
  selectorHasOptedOutOfSaleOrSharing,
  selectorIsOrganic,
} from '#/state/profile/userSelectors';
import {setAppsFlyerUID, setConversionData, setIsOrganic, setMediaSource} from '#/state/profile/userSlice';

import {AF_STATUS_VALUES, type AttributionData} from '../attributionData';
import {hasTarget} from '../conversionDataRules';
import {toConversionData} from '../links/toConversionData';
import {parseBooleanFlag} from '../parseBooleanFlag';
import {readLaunchConversion, readLaunchDeepLink} from './launchAttribution';
import {reportAttribution} from './reportAttribution';
import {isUdlDeferredMismatch, udlDeepLinkToAppOpenData, type UdlDeepLinkPayload} from './udlDeepLink';

type AppOpenPayload = {afId?: string; data: AttributionData};

const logError = (type: string, details: Record<string, string> = {}) =>
  AnalyticsModule.getInstance().logEvent('attribution_error', {type, ...details});

/** For texts from outside. */
const shorten = (text: unknown) => String(text).slice(0, 100);

/** Listens to what the attribution SDK tells of the install and of opened links, until the result is called. */
export function startNativeAttribution() {
  // These flags and the two kept values belong to one start: calling startNativeAttribution again
  // begins afresh.
  let isConversionServed = false;
  let isLaunchLinkServed = false;
  let installData: AttributionData | undefined;
  /** The first that didn't open the running app. */
  let heldLink: UdlDeepLinkPayload | undefined;

  function takeConversionData(text: string) {
    const {afId, data: told} = JSON.parse(text) as AppOpenPayload;
    // A test launch's data replaces each answer, but is marked as a first launch just for the
    // first, so a repeated answer doesn't open its target again.
    const data = readLaunchConversion(!isConversionServed) ?? told;
    isConversionServed = true;
    // Has to run before the UID is stored, because setOrganicStatus takes a missing UID as the
    // sign of a first start.
    setOrganicStatus(data.af_status);
    if (afId) {
      dispatch(setAppsFlyerUID(afId));
      AnalyticsModule.getInstance().setAppsflyerUID(afId);
    }
    dispatch(setMediaSource(data.media_source ?? null));
    // Kept before the comparison, which reads it. If a link was held earlier, the two are compared
    // now.
    installData = data;
    compareLinks();
    // The SDK tells of the install at every start; only the first time it leads somewhere.
    if (parseBooleanFlag(data.is_first_launch)) {
      reportAttribution(data, true);
      // The mark tells this record apart from those of links opened in the running app, which
      // takeAppOpenData stores without it.
      dispatch(setConversionData({...toConversionData(data), isInstallConversion: true}));
    }
  }

  function handleConversionDataSuccess(text: string) {
    // An answer that can't be read is recorded, but must not keep the app waiting: the outcome
    // just changes what finishStart reports.
    let isSuccess = true;
    try {
      takeConversionData(text);
    } catch (error) {
      isSuccess = false;
      crashReporter.recordError(error, ErrorIds.useAppsflyerInitHandleDeepLinkValues);
    }
    finishStart(isSuccess);
  }

  function handleConversionDataFailure() {
    logError('onInstallConversionFailure');
    finishStart(false);
  }

  // May run more than once, as for an opted-out viewer whose answer comes later; the flag keeps
  // the launch link from opening again.
  function finishStart(isSuccess: boolean) {
    dispatch(setAppsflyerInit(true));
    markServiceInitEnd('appsflyer', isSuccess);
    // Read after the install's answer was handled, so the link's record is dispatched later than
    // the install's.
    const link = isLaunchLinkServed ? undefined : readLaunchDeepLink();
    if (!link) return;
    isLaunchLinkServed = true;
    takeDeepLink(link);
  }

  function handleAppOpenAttribution(text: string) {
    try {
      // An empty text is passed over without an error.
      if (text) takeAppOpenData((JSON.parse(text) as AppOpenPayload).data);
    } catch (error) {
      crashReporter.recordError(error, ErrorIds.useAppsflyerInitHandleDeepLinkValues);
    }
  }

  function handleDeepLink(text: string) {
    try {
      takeDeepLink(JSON.parse(text) as UdlDeepLinkPayload);
    } catch (error) {
      crashReporter.recordError(error, ErrorIds.useAppsflyerInitOnDeepLinkFailed);
    }
  }

  function takeDeepLink(link: UdlDeepLinkPayload) {
    if (link.status === 'ERROR') logError('onDeepLinkingError', {error: shorten(link.error || 'unknown')});
    // A deferred link isn't opened here, since the install's conversion data is what leads there.
    // It is held for comparison, as are failed and unfound ones; later links don't replace the
    // first.
    if (link.status === 'FOUND' && !link.isDeferred) takeAppOpenData(udlDeepLinkToAppOpenData(link));
    else if (!heldLink) {
      heldLink = link;
      compareLinks();
    }
  }

  // Called from both sides because either may arrive first; it does nothing until both are there.
  function compareLinks() {
    if (!installData || !heldLink || !isUdlDeferredMismatch(installData.deep_link_value, heldLink)) return;
    // Logs whether each side had a link, not the links themselves. A missing media source is sent
    // as the text "null".
    logError('udlDeferredMismatch', {
      udl_status: heldLink.status,
      media_source: shorten(installData.media_source ?? null),
      gcd_has_dlv: String(Boolean(installData.deep_link_value)),
      udl_has_dlv: String(Boolean(heldLink.deepLinkValue)),
    });
  }

  // Each subscription returns the function that ends it; the result of startNativeAttribution
  // calls them all.
  const subscriptions = [
    attributionBridge.subscribe(attributionEvents.CONVERSION_DATA_SUCCESS, handleConversionDataSuccess),
    attributionBridge.subscribe(attributionEvents.CONVERSION_DATA_FAILURE, handleConversionDataFailure),
    attributionBridge.subscribe(attributionEvents.APP_OPEN_ATTRIBUTION, handleAppOpenAttribution),
    attributionBridge.subscribe(attributionEvents.APP_OPEN_ATTRIBUTION_FAILURE, () =>
      logError('onAttributionFailure'),
    ),
    attributionBridge.subscribe(attributionEvents.DEEP_LINK, handleDeepLink),
    attributionBridge.subscribe(attributionEvents.BRIDGE_DROPPED, dropped =>
      logError('attributionBridgeDropped', {dropped: shorten(dropped)}),
    ),
  ];
  // Comes after the subscriptions, so that whatever the bridge hands over in response finds its
  // listener.
  attributionBridge.notifyListenersReady();
  // Nobody finds out then where the install came from.
  if (selectorHasOptedOutOfSaleOrSharing(getState())) finishStart(true);
  return () => {
    for (const unsubscribe of subscriptions) unsubscribe();
  };
}

/** Whom a campaign brought after all, the SDK goes on calling organic: what was found out later stands. */
function setOrganicStatus(status?: string) {
  const state = getState();
  const isFirstTime = !selectorAppsFlyerUID(state);
  // "Organic" stands on a first start, or while the viewer is still held to be organic. With a
  // stored UID and a flag already false, the same status gives false. Any other status, even a
  // missing one, gives false too.
  const isOrganic = status === AF_STATUS_VALUES.ORGANIC && (isFirstTime || selectorIsOrganic(state));
  // A launch parameter that fixes the flag keeps it from being overwritten; the property below is
  // still reported.
  if (appLaunchParamsUtils.isOrganic === null) dispatch(setIsOrganic(isOrganic));
  AnalyticsModule.getInstance().setAttributionUserProperty(
    USER_PROPERTIES.APP_AF_STATUS,
    isOrganic ? AF_STATUS_VALUES.ORGANIC : AF_STATUS_VALUES.NON_ORGANIC,
  );
}

/** A link opened the running app. One that names nothing must not push out another that still waits. */
function takeAppOpenData(data: AttributionData) {
  // Comes before the check below, so a link that names nothing is reported as well.
  reportAttribution(data, false);
  const record = toConversionData(data);
  // ps alone is enough to store the record, although hasTarget is asked separately.
  if (hasTarget(record) || record.ps) dispatch(setConversionData(record));
}
