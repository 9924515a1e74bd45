import {AppConstants} from '#/core/constants/AppConstants';

/** `label` isn't translated: it is the award's own name. */
export type Award = {label: string; url: string; imageUrl: string; hasEmoji: boolean};

const award = (name: string, label: string, hasEmoji = false): Award => ({
  label,
  url: `${AppConstants.AWARDS_BASE_URL}/${name}`,
  imageUrl: `${AppConstants.AWARDS_BASE_URL}/${name}.webp`,
  hasEmoji,
});

/** None where nothing tells of them. */
export const AWARDS_DATA: readonly Award[] = AppConstants.AWARDS_BASE_URL
  ? [
      award('clause_nine', 'Best Series under Two Minutes'),
      award('midnight_on_orchard_street', 'Audience Prize 🏆', true),
      award('saint_of_the_ninth_round', 'Best Leading Couple'),
    ]
  : [];
