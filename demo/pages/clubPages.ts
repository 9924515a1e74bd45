/*
 * Holds the club's page and the prize pages as plain `Page` values. `community` is one page with a
 * part behind a button, while the pages in `awards` all come from the helper `award` and are
 * looked up by series id. That table is partial, so whoever reads it has to expect `undefined` for
 * a series without a prize.
 */
import {type Page} from './Page';

/**
 * The talk about episode 41 belongs in `entrance`, since whatever stands in `sections` is there
 * before the button is pressed.
 */
export const community: Page = {
  title: 'The Lumvexa club',
  note: 'Where viewers talk about what just happened in episode 41',
  sections: [
    {
      heading: 'What happens here',
      paragraphs: [
        'Theories on the next twist, favourite couples, and a room for each new series on the night it comes out.',
        'Now and then somebody from the cast drops in.',
      ],
    },
    {
      heading: 'House rules',
      paragraphs: ['Be kind. Mark your spoilers. Nobody has to like the count.'],
    },
  ],
  entrance: {
    button: 'Join',
    sections: [
      {
        heading: 'Tonight: Clause Nine, episode 41',
        paragraphs: [
          'Rosa: He read the clause aloud. At the altar. I had to put the phone down.',
          'Gustav: I said in episode 12 that the notary knows more than he says.',
          'Frida: The notary is the brother. Mark my words.',
          'Anton: Spoilers, Frida!',
        ],
      },
    ],
  },
};

/**
 * Leaves `isFaq` and `entrance` unset, so a prize page is one open section with one paragraph.
 */
const award = (title: string, note: string, paragraph: string): Page => ({
  title,
  note,
  sections: [{heading: 'From the jury', paragraphs: [paragraph]}],
});

/** By series. */
export const awards: Partial<Record<string, Page>> = {
  clause_nine: award(
    'Best Series under Two Minutes',
    'Clause Nine, Upright Picture Awards',
    'Sixty episodes about one paragraph of a contract, and we read every word of it.',
  ),
  midnight_on_orchard_street: award(
    'Audience Prize',
    'Midnight on Orchard Street, Festival of the Small Screen',
    'The hall asked for the next episode so loudly that we had to show it.',
  ),
  saint_of_the_ninth_round: award(
    'Best Leading Couple',
    'Saint of the Ninth Round, Upright Picture Awards',
    'They hardly touch. Nobody on the jury breathed.',
  ),
};
