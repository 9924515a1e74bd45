import {useEffect, useEffectEvent} from 'react';

import {type PlayerRouteParams} from '#/core/records/PlayerRouteParams';
import {getState} from '#/core/store/appStore';
import {clock} from '#/platform/clock/clock';
import {screenshots} from '#/platform/device/screenshots';
import {selectorCurrentEpisode} from '#/state/catalogue/seriesSelectors';

import {AnalyticsModule} from '../AnalyticsModule';

type Route = {name: string; params?: object};

const PLAYER = 'PLAYER';
const WATCHED_ROUTES = ['HOME', 'ME', PLAYER];
const PAUSE_MS = 300;

function playerParameters(params: Partial<PlayerRouteParams> = {}) {
  const episode = selectorCurrentEpisode(getState());
  return {
    ...(params.series?.videoId && {series_id: params.series.videoId}),
    ...(params.series?.name && {series_name: params.series.name}),
    ...(episode?.chapterId && {episode_id: episode.chapterId}),
    ...(episode?.position && {episode_number: episode.position}),
  };
}

function logScreenshot({name, params}: Route) {
  AnalyticsModule.getInstance().logEvent('screenshot_made', {
    place: name.charAt(0) + name.slice(1).toLowerCase(),
    ...(name === PLAYER && playerParameters(params)),
  });
}

/** Logs screenshots of Home, the profile and the player. A quick series of them counts as one. */
export function useScreenshotTracker(getCurrentRoute: () => Route | undefined) {
  const readRoute = useEffectEvent(getCurrentRoute);
  useEffect(() => {
    let hasJustSeenOne = false;
    return screenshots.subscribe(() => {
      const route = readRoute();
      if (!hasJustSeenOne && route && WATCHED_ROUTES.includes(route.name)) logScreenshot(route);
      hasJustSeenOne = true;
      clock.after(PAUSE_MS, () => {
        hasJustSeenOne = false;
      });
    });
  }, []);
}
