import {isKelvoranChannelEnabled} from '#/analytics/remoteConfig/remoteConfigGetters';
import {type RootState} from '#/core/store/RootState';
import {isKelvoranChannelSeries} from '#/features/catalogue/series/isKelvoranChannelSeries';
import {Home} from '#/navigation/Navigators';
import {selectorAvailableHomeTopTabs} from '#/state/app/appSelectors';
import {selectorPhKeys} from '#/state/catalogue/seriesSelectors';
import {selectorSessionCounter, selectorShowOnboarding} from '#/state/profile/userSelectors';

import {findPhKeyMatch} from '../links/findPhKeyMatch';
import {extractSeriesKeyFromDeepLink} from '../links/seriesKeys';

export type KelvoranLink = {deepLinkValue?: string; campaign?: string};

/** What a link of the creator's campaigns opens: the creator's tab, or a series by its key. */
export function getKelvoranLinkTarget({deepLinkValue = '', campaign = ''}: KelvoranLink): {
  screen?: string;
  deepLinkSeriesKey?: string;
} {
  if (extractSeriesKeyFromDeepLink(deepLinkValue)) return {};
  if (deepLinkValue.toLowerCase().includes('kelvoran')) return {screen: Home.KELVORAN};
  if (/^\w+$/.test(deepLinkValue)) return {deepLinkSeriesKey: deepLinkValue};
  return campaign.toLowerCase().startsWith('kelvoran') ? {screen: Home.KELVORAN} : {};
}

export const isKelvoranTabAvailable = (state: RootState) =>
  selectorAvailableHomeTopTabs(state)?.kelvoranTabAvailable ?? isKelvoranChannelEnabled();

export const isKelvoranFreshInstall = (state: RootState) =>
  selectorShowOnboarding(state) && selectorSessionCounter(state) <= 1;

/** The creator's series that a link's key stands for. */
export function findKelvoranSeriesId(state: RootState, key?: string | null) {
  const videoId = findPhKeyMatch(selectorPhKeys(state), [key])?.[1];
  return videoId && isKelvoranChannelSeries(videoId) ? videoId : undefined;
}
