import {PostPlayLoveFilledIcon} from '#/assets/icons/PostPlayLoveFilledIcon';
import {PostPlayLoveIcon} from '#/assets/icons/PostPlayLoveIcon';
import {PostPlayThumbDownFilledIcon} from '#/assets/icons/PostPlayThumbDownFilledIcon';
import {PostPlayThumbDownIcon} from '#/assets/icons/PostPlayThumbDownIcon';
import {PostPlayThumbUpFilledIcon} from '#/assets/icons/PostPlayThumbUpFilledIcon';
import {PostPlayThumbUpIcon} from '#/assets/icons/PostPlayThumbUpIcon';
import {EPostPlayReaction} from '#/core/records/PostPlayAnswers';

/** From left to right. */
export const reactions = [
  {
    reaction: EPostPlayReaction.NotForMe,
    label: 'postPlayNotForMe',
    Icon: PostPlayThumbDownIcon,
    FilledIcon: PostPlayThumbDownFilledIcon,
  },
  {
    reaction: EPostPlayReaction.ILikeThis,
    label: 'postPlayILikeThis',
    Icon: PostPlayThumbUpIcon,
    FilledIcon: PostPlayThumbUpFilledIcon,
  },
  {
    reaction: EPostPlayReaction.LoveThis,
    label: 'postPlayLoveThis',
    Icon: PostPlayLoveIcon,
    FilledIcon: PostPlayLoveFilledIcon,
  },
] as const;
export type ReactionLook = (typeof reactions)[number];
