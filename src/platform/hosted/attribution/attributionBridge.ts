import {
  attributionEvents,
  type AttributionBridge,
  type AttributionEvent,
} from '#/platform/attribution/AttributionBridge';
import {crashReporter} from '#/platform/crashReporter/crashReporter';
import {links} from '#/platform/links/links';
import {readQuery} from '#/platform/links/readQuery';
import {setting} from '#/platform/settings/settings';
import {createSignal} from '#/platform/signal';

import {appsFlyer, type Conversion, type DeepLink} from './appsFlyerSdk';

const emitted = createSignal<{event: AttributionEvent; payload: string}>();
let isHeard = false;
let isStopped = false;
let isStarted = false;
let repeatInstall: (() => Promise<void>) | undefined;

const report = (error: unknown) => crashReporter.recordError(error, 'hostedAttributionFailed');

const readId = () =>
  new Promise<string>(resolve => appsFlyer.getAppsFlyerUID((error, id) => resolve(error ? '' : id)));

const toTexts = (data: object) =>
  Object.fromEntries(
    Object.entries(data).flatMap(([key, value]) => (value == null ? [] : [[key, String(value)]])),
  );

async function tell(event: AttributionEvent, content: object) {
  emitted.emit({event, payload: JSON.stringify({afId: await readId(), ...content})});
}

/** Failures come as loaded data, too; their type tells them apart. */
function tellConversion({type, data}: Conversion) {
  if (typeof data === 'string') {
    const isOfInstall = type === 'onInstallConversionFailure';
    return isOfInstall
      ? failInstall(data)
      : tell(attributionEvents.APP_OPEN_ATTRIBUTION_FAILURE, {error: data});
  }
  const tellInstall = (texts: object) => tell(attributionEvents.CONVERSION_DATA_SUCCESS, {data: texts});
  const texts = toTexts(data);
  repeatInstall = () => tellInstall({...texts, is_first_launch: 'false'});
  return tellInstall(texts);
}

function failInstall(error: string) {
  repeatInstall = () => tell(attributionEvents.CONVERSION_DATA_FAILURE, {error});
  return repeatInstall();
}

function tellDeepLink({deepLinkStatus: status, isDeferred, data}: DeepLink) {
  const clickEvent = typeof data === 'object' ? data : {};
  const textOf = (key: string) => String(clickEvent[key] ?? '');
  return tell(attributionEvents.DEEP_LINK, {
    status,
    isDeferred,
    deepLinkValue: textOf('deep_link_value'),
    mediaSource: textOf('media_source'),
    campaign: textOf('campaign'),
    campaignId: textOf('campaign_id'),
    clickEvent,
    ...(status === 'ERROR' && {error: data}),
  });
}

const isOwn = (link: unknown): link is string => String(link).startsWith('lumvexa:');

/**
 * The app's own addresses say by themselves where they lead. The SDK would keep them from viewers who don't want to
 * be measured.
 */
function tellOwnLink(link: string | null) {
  if (!isOwn(link)) return;
  const data = {deep_link_value: link, ...readQuery(link), link};
  void tellDeepLink({deepLinkStatus: 'FOUND', isDeferred: false, data});
}

/** By itself the SDK finds only the link that the app's window was made for. */
function followLink(link: string) {
  tellOwnLink(link);
  // Its reader fails on what browsers and other apps leave as it is.
  const written = link.replace(/[^\w\-.~:/?#[\]@!$&'()*+,;=%]/gu, encodeURIComponent);
  if (isStarted && !isOwn(link)) appsFlyer.performOnAppAttribution(written, () => undefined, report);
}

function listen() {
  isHeard = true;
  appsFlyer.onInstallConversionData(conversion => void tellConversion(conversion));
  appsFlyer.onAppOpenAttribution(
    ({data}) => void tell(attributionEvents.APP_OPEN_ATTRIBUTION, {data: toTexts(data)}),
  );
  appsFlyer.onDeepLink(found => {
    if (typeof found.data === 'string' || !isOwn(found.data.link)) void tellDeepLink(found);
  });
  links.subscribe(followLink);
}

/** Not for viewers who don't want to be measured: a client that was stopped before its start never answers. */
function start() {
  if (!isHeard || isStopped || isStarted) return;
  isStarted = true;
  const devKey = setting('APPSFLYER_DEV_KEY');
  appsFlyer
    .initSdk({
      devKey,
      isDebug: false,
      onInstallConversionDataListener: true,
      onDeepLinkListener: true,
    })
    .catch((error: unknown) => {
      // A build without a key has no such service: the client refuses to start.
      if (devKey) report(error);
      return failInstall(String(error));
    });
}

export const attributionBridge: AttributionBridge = {
  subscribe: (event, listener) =>
    emitted.subscribe(emission => {
      if (emission.event === event) listener(emission.payload);
    }),
  notifyListenersReady() {
    if (!isHeard) listen();
    // The SDK tells it once; the app may have started anew since.
    else void repeatInstall?.();
    start();
    links.unfollowedUrl().then(tellOwnLink, () => undefined);
  },
  logEvent(name, parameters = {}) {
    if (!isStopped) appsFlyer.logEvent(name, parameters).catch(report);
  },
  stop(isStoppedNow) {
    isStopped = isStoppedNow;
    appsFlyer.stop(isStopped, () => undefined);
    start();
  },
};
