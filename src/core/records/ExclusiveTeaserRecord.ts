import {mapOf, needed, number, or, recordOf, type Shape, text} from '../documents/Shape';

export const EExclusiveTeaserGroup = {
  Control: 'control',
  Test: 'test',
} as const;
export type EExclusiveTeaserGroup = (typeof EExclusiveTeaserGroup)[keyof typeof EExclusiveTeaserGroup];

export const EExclusiveTeaserType = {
  AlternativeEnding: 'alternative_ending',
  BehindTheScenes: 'behind_the_scenes',
  ExclusivePart: 'exclusive_part',
} as const;
export type EExclusiveTeaserType = (typeof EExclusiveTeaserType)[keyof typeof EExclusiveTeaserType];

/** The continuation of one finished series. Times are the server's, in ms since 1970. */
export type ExclusiveTeaserRelease = {
  finishedAt: number;
  releaseAt: number;
  /** Shown once after the finale; not offered again. */
  shownAt?: number;
  openedAt?: number;
  remindedAt?: number;
};

export type ExclusiveTeaserRecord = {
  group: EExclusiveTeaserGroup;
  assignedAt: number;
  assignedSeriesId: string;
  /** By series id, in the order of their finales. */
  releases: Record<string, ExclusiveTeaserRelease>;
};

/** An entry of the remote list of series that have a continuation. */
export type ExclusiveTeaserSeriesEntry = {seriesId: string; type?: EExclusiveTeaserType; coverUrl?: string};

/** A teaser of something for which nobody waits. */
export type ExclusiveTeaserPreview = {type: EExclusiveTeaserType; release: ExclusiveTeaserRelease};

const releaseShape: Shape<ExclusiveTeaserRelease> = {
  finishedAt: or(number, 0),
  releaseAt: needed(number),
  shownAt: number,
  openedAt: number,
  remindedAt: number,
};

export const exclusiveTeaserShape: Shape<ExclusiveTeaserRecord> = {
  group: needed(text<EExclusiveTeaserGroup>),
  assignedAt: or(number, 0),
  assignedSeriesId: or(text, ''),
  releases: or(mapOf(recordOf(releaseShape)), {}),
};
