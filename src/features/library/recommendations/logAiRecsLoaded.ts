import {AnalyticsModule} from '#/analytics/AnalyticsModule';
import {getAiRecsServingVariant} from '#/analytics/remoteConfig/remoteConfigGetters';

type Loading = {
  engine: string;
  trigger: string;
  aiResult: string;
  itemsCount: number;
  rewritesFiltered: number;
  latencyMs: number;
};

export const logAiRecsLoaded = (loading: Loading) =>
  AnalyticsModule.getInstance().logEvent('ai_recs_loaded', {
    engine: loading.engine,
    trigger: loading.trigger,
    ai_result: loading.aiResult,
    items_count: String(loading.itemsCount),
    rewrites_filtered: String(loading.rewritesFiltered),
    latency_ms: String(loading.latencyMs),
    serving_config: getAiRecsServingVariant(),
  });
