/** The creator's channel as remote configuration describes it. */
export type KelvoranChannelConfig = {
  enabled: boolean;
  /** In the channel's own order. */
  seriesIds: string[];
  /** Lead the top five, in this order. */
  topSeriesIds: string[];
};
