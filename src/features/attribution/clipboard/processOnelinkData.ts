import {AnalyticsModule} from '#/analytics/AnalyticsModule';
import {type AppDispatch, type RootState} from '#/core/store/RootState';
import {getLastOpenedTarget} from '#/navigation/links/deferredNavLedger';
import {selectorOnboardingLateAttribution, selectorPendingPlayerRedirect} from '#/state/app/appSelectors';
import {setIsOpenedFromDeepLink} from '#/state/app/appSlice';
import {setConversionData} from '#/state/profile/userSlice';

import {type AttributionData} from '../attributionData';
import {
  getKelvoranLinkTarget,
  isKelvoranFreshInstall,
  isKelvoranTabAvailable,
} from '../creator/kelvoranLinks';
import {logKelvoranLinkOpened} from '../creator/logKelvoranLinkOpened';
import {readLinkPairs, stripLinkCredentials} from '../links/linkParameters';
import {toConversionData} from '../links/toConversionData';
import {findLinkedSeriesId} from '../routing/findLinkedSeriesId';

/** Describes the viewer by a copied link, and has what it names opened. */
export const processOnelinkData =
  (link: AttributionData, isCurrent: boolean) => (dispatch: AppDispatch, getState: () => RootState) => {
    const {deep_link_value: deepLinkValue, af_dp: path, af_channel: channel} = link;
    const analytics = AnalyticsModule.getInstance();
    for (const [key, value] of Object.entries(readLinkPairs(deepLinkValue ?? '')))
      analytics.setAttributionUserProperty(isCurrent ? `current_${key}` : key, value);
    if (path)
      analytics.setUserProperty('clipboard_deep_link_value', JSON.stringify(stripLinkCredentials(path)));

    const state = getState();
    // Anybody can put a text into the clipboard: it signs nobody in.
    const {utmCampaign, utmSource, adName, adSet, adGroup, series_id, ...named} = toConversionData(link);
    const target = getKelvoranLinkTarget({deepLinkValue, campaign: utmCampaign ?? undefined});
    const screen = isKelvoranTabAvailable(state) ? target.screen : undefined;
    const deepLinkSeriesKey = named.deepLinkSeriesKey ?? target.deepLinkSeriesKey;
    const record = {
      utmCampaign,
      utmSource,
      adName,
      adSet,
      adGroup,
      series_id,
      deepLinkSeriesKey,
      screen,
      isClipboardFallback: true,
    };
    if (!deepLinkSeriesKey && !series_id && !screen) return;

    // The viewer has just come by a link, perhaps by this one.
    const isOnTheWay = selectorPendingPlayerRedirect(state) ?? selectorOnboardingLateAttribution(state);
    const videoId = findLinkedSeriesId(record, state);
    if (isOnTheWay || (videoId && videoId === getLastOpenedTarget())) return;
    const campaign = utmCampaign ?? undefined;
    logKelvoranLinkOpened({campaign, channel, deepLinkValue, isNewInstall: isKelvoranFreshInstall(state)});
    dispatch(setIsOpenedFromDeepLink(true));
    dispatch(setConversionData(record));
  };
