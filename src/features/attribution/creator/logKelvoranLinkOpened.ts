import {AnalyticsModule} from '#/analytics/AnalyticsModule';
import {getState, subscribe} from '#/core/store/appStore';
import {LocalStorage} from '#/core/storage/LocalStorage';
import {selectorIsRemoteConfigInit} from '#/state/app/appSelectors';
import {selectorPhKeys} from '#/state/catalogue/seriesSelectors';

import {findPhKeyMatch} from '../links/findPhKeyMatch';
import {findKelvoranSeriesId, getKelvoranLinkTarget, type KelvoranLink} from './kelvoranLinks';

type OpenedLink = KelvoranLink & {channel?: string; isNewInstall: boolean};

const DESCRIBED_KEY = 'kelvoranLinkUserPropertiesSet';
const seen = new Set<string>();

/** Reports a link of the creator's campaigns once, as soon as it is known to be one. */
export function logKelvoranLinkOpened(link: OpenedLink) {
  const {screen, deepLinkSeriesKey} = getKelvoranLinkTarget(link);
  const id = [link.deepLinkValue, link.campaign, link.channel].join('|');
  if ((!screen && !deepLinkSeriesKey) || seen.has(id)) return;
  seen.add(id);
  if (screen) report(link);
  else if (!reportSeries(link, deepLinkSeriesKey)) {
    const stop = subscribe(() => {
      if (reportSeries(link, deepLinkSeriesKey)) stop();
    });
  }
}

/** Whether it was decided: the key must be known, and which series are the creator's. */
function reportSeries(link: OpenedLink, key?: string) {
  const state = getState();
  if (!selectorIsRemoteConfigInit(state) || !findPhKeyMatch(selectorPhKeys(state), [key])) return false;
  const seriesId = findKelvoranSeriesId(state, key);
  if (seriesId) report(link, seriesId);
  return true;
}

function report({deepLinkValue, campaign, channel, isNewInstall}: OpenedLink, seriesId?: string) {
  const analytics = AnalyticsModule.getInstance();
  analytics.logEvent('kelvoran_link_opened', {
    series_id: seriesId,
    deep_link_value: deepLinkValue,
    campaign,
    platform: channel,
    is_new_install: isNewInstall,
  });
  if (LocalStorage.getBoolean(DESCRIBED_KEY)) return;
  LocalStorage.saveToStorage(DESCRIBED_KEY, true);
  analytics.setAttributionUserPropertiesOnce({
    partner_source: 'kelvoran',
    kelvoran_campaign: campaign || 'null',
    kelvoran_platform: channel || 'null',
    kelvoran_user_type: isNewInstall ? 'new_install' : 'existing_user',
  });
}
