import {flag, needed, number, or, type Shape, text} from '../documents/Shape';

export const EContentFlow = {
  AiSeries: 'ai_series',
  LiveAction: 'live_action',
} as const;
export type EContentFlow = (typeof EContentFlow)[keyof typeof EContentFlow];

export const EContentFlowSource = {
  Link: 'link',
  Migration: 'migration',
} as const;
export type EContentFlowSource = (typeof EContentFlowSource)[keyof typeof EContentFlowSource];

/** Which kind of series the viewer came for. */
export type ContentFlowRecord = {
  flow: EContentFlow;
  source: EContentFlowSource;
  /** In ms since 1970. */
  updatedAt: number;
  cameForAiSeries?: boolean;
};

export const contentFlowShape: Shape<ContentFlowRecord> = {
  flow: needed(text<EContentFlow>),
  source: or(text<EContentFlowSource>, EContentFlowSource.Migration),
  updatedAt: or(number, 0),
  cameForAiSeries: flag,
};
