export const EPostPlayReaction = {
  NotForMe: 'not_for_me',
  ILikeThis: 'i_like_this',
  LoveThis: 'love_this',
} as const;
export type EPostPlayReaction = (typeof EPostPlayReaction)[keyof typeof EPostPlayReaction];

/** The reaction toast closed without a pick. */
export const POST_PLAY_NO_ANSWER = 'no_answer';

export const EPostPlayBranch = {
  Love: 'love',
  Like: 'like',
  LikeMore: 'like_more',
  LikeDifferent: 'like_different',
  NotForMe: 'not_for_me',
} as const;
export type EPostPlayBranch = (typeof EPostPlayBranch)[keyof typeof EPostPlayBranch];

/** What the viewer loved most. */
export const EPostPlayAttribute = {
  Cast: 'cast',
  Hero: 'hero',
  Setting: 'setting',
  HeatLevel: 'heat_level',
  Trope: 'trope',
  Other: 'other',
} as const;
export type EPostPlayAttribute = (typeof EPostPlayAttribute)[keyof typeof EPostPlayAttribute];

/** What the viewer answered after a series. */
export type PostPlayAnswers = {
  branch: EPostPlayBranch;
  /** Tags that lift a recommendation. */
  tagSlugs: string[];
  attribute?: EPostPlayAttribute;
};

export type PostPlayToastReaction = {
  seriesId: string;
  reaction: EPostPlayReaction | typeof POST_PLAY_NO_ANSWER;
};
