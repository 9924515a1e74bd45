import {type Page} from './Page';

/** By the last part of their address. */
export const moviePages: Partial<Record<string, Page>> = {
  'the-longest-bridge': {
    title: 'The Longest Bridge',
    note: 'A film by night, in one take of rain',
    sections: [
      {
        heading: 'The story',
        paragraphs: [
          'A night bus stalls halfway across the strait. Nine strangers, one suitcase, and a toll collector who has waited all his life for something to happen.',
          'By sunrise everybody knows whose suitcase it is. Nobody says so.',
        ],
      },
      {
        heading: 'Where to watch it',
        paragraphs: ['In the app, under Movies on Home. Turn your phone for the whole picture.'],
      },
    ],
  },
};
