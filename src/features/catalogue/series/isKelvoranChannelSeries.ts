import {getKelvoranChannelConfig} from '#/analytics/remoteConfig/remoteConfigGetters';

export const isKelvoranChannelSeries = (seriesId: string) =>
  getKelvoranChannelConfig().seriesIds.includes(seriesId);
