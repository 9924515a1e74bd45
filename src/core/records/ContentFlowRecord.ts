export enum EContentFlow {
  AiSeries = 'ai_series',
  LiveAction = 'live_action',
}

export enum EContentFlowSource {
  Link = 'link',
  Migration = 'migration',
}

/** Which kind of series the viewer came for. */
export type ContentFlowRecord = {
  flow: EContentFlow;
  source: EContentFlowSource;
  /** In ms since 1970. */
  updatedAt: number;
  cameForAiSeries?: boolean;
};
