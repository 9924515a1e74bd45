export enum EPostPlayReaction {
  NotForMe = 'not_for_me',
  ILikeThis = 'i_like_this',
  LoveThis = 'love_this',
}

/** The reaction toast closed without a pick. */
export const POST_PLAY_NO_ANSWER = 'no_answer';

export enum EPostPlayBranch {
  Love = 'love',
  Like = 'like',
  LikeMore = 'like_more',
  LikeDifferent = 'like_different',
  NotForMe = 'not_for_me',
}

/** What the viewer loved most. */
export enum EPostPlayAttribute {
  Cast = 'cast',
  Hero = 'hero',
  Setting = 'setting',
  HeatLevel = 'heat_level',
  Trope = 'trope',
  Other = 'other',
}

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
