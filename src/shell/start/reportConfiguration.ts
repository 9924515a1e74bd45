import {AnalyticsModule} from '#/analytics/AnalyticsModule';
import {readAllConfigTexts} from '#/analytics/remoteConfig/readAllConfigTexts';
import {
  getAiRecommendationsConfig,
  getAiRecsServingVariant,
} from '#/analytics/remoteConfig/remoteConfigGetters';
import {AppConstants} from '#/core/constants/AppConstants';
import {getStoreDisplayName} from '#/core/device/androidStore';
import {md5Hex} from '#/core/digests/md5Hex';

/** Longer values are cut off by app analytics. */
const LONGEST_VALUE = 99;

const toEventValue = (text: string) => (text.length > LONGEST_VALUE ? md5Hex(text) : text);

const isExperiment = (key: string, text: string) =>
  key.includes('enable_ab') && !text.includes('"ab_test_name":""');

/** Tells analytics with which configuration the viewer's app runs. */
export function reportConfiguration() {
  const analytics = AnalyticsModule.getInstance();
  const reported: Record<string, string> = {};
  for (const [key, text] of Object.entries(readAllConfigTexts())) {
    if (!text) continue;
    const parameters = {id: key, value: toEventValue(text)};
    if (AppConstants.configIds.includes(key)) {
      reported[key] = text;
      analytics.logEvent('app_config_set', parameters, true, true);
    }
    if (isExperiment(key, text)) {
      reported[key] = text;
      analytics.logEvent('ab_test', parameters, true);
    }
  }
  const {enableMainScreen, enableExit} = getAiRecommendationsConfig();
  analytics.setUserProperties({
    ...reported,
    store: getStoreDisplayName(),
    ai_serving_config: getAiRecsServingVariant(),
    ai_recs_enabled: enableMainScreen || enableExit,
  });
}
