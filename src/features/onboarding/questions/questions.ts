import {type TranslationKey} from '#/translations/TranslationKey';

export type SingleChoicePoint = {value: string; translationKey: TranslationKey};
export type SingleChoiceQuestion = {headerKey: TranslationKey; points: readonly SingleChoicePoint[]};

/** They come after the question about the viewer's taste, and only analytics hear the answers. */
export const singleChoiceQuestions: readonly SingleChoiceQuestion[] = [
  {
    headerKey: 'whenDoYouWatch',
    points: [
      {value: 'commute', translationKey: 'watchOnTheWay'},
      {value: 'break', translationKey: 'watchInBreaks'},
      {value: 'evening', translationKey: 'watchInTheEvening'},
      {value: 'bed', translationKey: 'watchInBed'},
    ],
  },
  {
    headerKey: 'howDidYouFindUs',
    points: [
      {value: 'friends', translationKey: 'foundThroughFriends'},
      {value: 'social', translationKey: 'foundInSocialMedia'},
      {value: 'ad', translationKey: 'foundInAd'},
      {value: 'store', translationKey: 'foundInStore'},
    ],
  },
];
