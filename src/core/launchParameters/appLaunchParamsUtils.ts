import {clock} from '#/platform/clock/clock';
import {launchParameters} from '#/platform/launchParameters/launchParameters';
import {runsOnLocalServices} from '#/platform/services';

import {ONE_DAY_IN_MS} from '../constants/time';
import {getIsInstrumentationBuild} from '../device/buildType';
import {findLanguage} from '../languages/languages';
import {toFlag, toJsonText, toNumber, toOneOf, toText} from './launchValues';

const JSON_OVERRIDE_PREFIX = 'rcj_';
const OVERRIDE_PREFIX = 'c_';
const ATTRIBUTION_PREFIX = 'attr_';

type Given = Readonly<Record<string, unknown>>;

/** Each parameter by its name at the launch; null when it is not given or makes no sense. */
const readParameters = (given: Given) => ({
  skipOnboarding: toFlag(given.skipOnboarding),
  isTester: toFlag(given.isTester),
  isOrganic: toFlag(given.isOrganic),
  isRetargeting: toFlag(given.isRetargeting),
  isCustomerIOTester: toFlag(given.isCustomerIOTester),
  isTestConfig: toFlag(given.isTestConfig),
  includeStageSeries: toFlag(given.includeStageSeries),
  country: toText(given.country),
  language: findLanguage(String(given.language))?.key ?? null,
  sessionCounter: toNumber(given.sessionCounter),
  /** How many days ago the account was created. */
  appOpenDay: toNumber(given.appOpenDay),
  serverTimeOffsetDays: toNumber(given.serverTimeOffsetDays),
  skipNewUserPoliciesAcceptance: toFlag(given.skipNewUserPoliciesAcceptance),
  notificationsDisabled: toFlag(given.notificationsDisabled),
  saveUserIdToClipboard: toFlag(given.saveUserIdToClipboard),
  saveAppBuildVersion: toFlag(given.saveAppBuildVersion),

  playerFailHost: toOneOf(given.playerFailHost, ['byte', 'aws', 'both']),
  playerFailSilent: toFlag(given.playerFailSilent),
  playerControlsHideTimeoutMs: toNumber(given.playerControlsHideTimeoutMs),
  rateUsEpisodeThreshold: toNumber(given.rateUsEpisodeThreshold),
  disableRecommendedSeriesAutoplay: toFlag(given.disableRecommendedSeriesAutoplay),
  skipDownloadOnboarding: toFlag(given.skipDownloadOnboarding),
  forceDownloadFailOnce: toFlag(given.forceDownloadFailOnce),

  saveTooltipVisibleTimeMs: toNumber(given.saveTooltipVisibleTimeMs),
  forceSaveTooltipEligible: toFlag(given.forceSaveTooltipEligible),
  myListTabTooltipVisibleTimeMs: toNumber(given.myListTabTooltipVisibleTimeMs),
  newSeriesModalAutoCloseTimeMs: toNumber(given.newSeriesModalAutoCloseTimeMs),
  continueWatchingCollapseTimeMs: toNumber(given.continueWatchingCollapseTimeMs),
  weeklyTopAutoScrollIntervalMs: toNumber(given.weeklyTopAutoScrollIntervalMs),
  searchPlaceholderRotationIntervalMs: toNumber(given.searchPlaceholderRotationIntervalMs),
  toastVisibilityTimeMs: toNumber(given.toastVisibilityTimeMs),
  disableBannerVideo: toFlag(given.disableBannerVideo),
  disableLoopingAnimations: toFlag(given.disableLoopingAnimations),

  /** Where the attribution overrides enter. */
  attrPlace: toOneOf(given.attrPlace, ['conversation_data', 'deep_link', 'fetcher', 'late']),
});

const isAllowed = () => runsOnLocalServices || getIsInstrumentationBuild();

const readGiven = (): Given => (isAllowed() ? launchParameters.read() : {});

let given = readGiven();
let parameters = readParameters(given);

/** Remote-configuration values by their keys, as the getters read them. */
function readConfigOverrides() {
  const overrides: Record<string, string> = {};
  for (const [name, value] of Object.entries(given)) {
    if (value === null || value === undefined) continue;
    const isJson = name.startsWith(JSON_OVERRIDE_PREFIX);
    if (!isJson && !name.startsWith(OVERRIDE_PREFIX)) continue;
    const key = name.slice(isJson ? JSON_OVERRIDE_PREFIX.length : OVERRIDE_PREFIX.length);
    if (key) overrides[key] = isJson ? toJsonText(value) : String(value);
  }
  return overrides;
}

/** What a tester's launch asks for. Empty in builds that honour no launch parameters. */
export const appLaunchParamsUtils = {
  ...parameters,

  get areLaunchParamsAllowed() {
    return isAllowed();
  },

  /** Reads the parameters anew. The first reading happens by itself. */
  initialize(): void {
    given = readGiven();
    parameters = readParameters(given);
    Object.assign(appLaunchParamsUtils, parameters);
  },

  getParametersSummary: () => ({
    hasParams: Object.keys(given).length > 0,
    hasConfigOverrides: Object.keys(readConfigOverrides()).length > 0,
    ...parameters,
  }),

  getConfigOverrides: readConfigOverrides,

  /** Attribution fields by their names, such as `campaign` or `deep_link_value`. */
  getAttributionOverrides: () =>
    Object.fromEntries(
      Object.entries(given)
        .filter(([name]) => name.startsWith(ATTRIBUTION_PREFIX))
        .map(([name, value]) => [name.slice(ATTRIBUTION_PREFIX.length), String(value)]),
    ),

  getSimulatedUserCreatedAt() {
    const {appOpenDay} = parameters;
    return appOpenDay === null ? undefined : new Date(clock.now() - appOpenDay * ONE_DAY_IN_MS).toISOString();
  },

  applyServerTimeOffset: (time: number) => time + (parameters.serverTimeOffsetDays ?? 0) * ONE_DAY_IN_MS,
};
