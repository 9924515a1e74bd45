/*
 * Holds the two pages that answer viewers' questions, as plain data without any logic.
 * `helpCenter` is a text to read through, `faq` a list of questions that sets `isFaq` and so opens
 * each answer at a press. Both describe the app in words and name its menus and buttons, but
 * nothing ties them to the real labels: whoever renames one has to look here, too.
 */
import {type Page} from './Page';

/**
 * Without `isFaq` its sections stand open, so the headings are topics and not questions. The last
 * one sends readers to Support under My Account, the way that has to stay open for whatever the
 * others leave unanswered.
 */
export const helpCenter: Page = {
  title: 'How can we help?',
  note: 'The things that viewers ask us most',
  sections: [
    {
      heading: 'Watching',
      paragraphs: [
        'Swipe up for the next episode and down for the one before. Tap the picture to see the controls.',
        'Your place is kept in every series. You find those that you have begun on Home and in your profile.',
      ],
    },
    {
      heading: 'Language and subtitles',
      paragraphs: [
        'The menu of the player holds subtitles and, where a series was dubbed, its other voices. The language of the app itself is in your profile.',
      ],
    },
    {
      heading: 'Your account',
      paragraphs: [
        'Sign in to have your list and your history on every device. You can watch without it, too.',
        'My Account is where you change your name and picture, sign out, or delete the account.',
      ],
    },
    {
      heading: 'Still stuck?',
      paragraphs: ['Write to us from My Account, under Support. A person answers, usually within a day.'],
    },
  ],
};

/**
 * Each heading is a whole question, as it is all that a reader sees before pressing it. The page
 * has no `note`, which `Page` allows.
 */
export const faq: Page = {
  title: 'Questions and answers',
  isFaq: true,
  sections: [
    {
      heading: "An episode won't play. What can I do?",
      paragraphs: [
        'Check your connection first. If other episodes play, press "Try again" on the picture: the app then takes another copy.',
        'If it still fails, report it from the menu of the player. We see which episode it was.',
      ],
    },
    {
      heading: 'The picture is blurred.',
      paragraphs: [
        'On a slow connection the app chooses a smaller picture so that it never stops. You can fix the quality in the menu of the player.',
      ],
    },
    {
      heading: 'Where are the series that I saved?',
      paragraphs: ['In My List. Press the bookmark of a series once more to take it off.'],
    },
    {
      heading: 'My list is empty on my new phone.',
      paragraphs: [
        'Sign in there with the account that you used before. Your list and your history follow you.',
      ],
    },
    {
      heading: 'When does the next episode come out?',
      paragraphs: [
        'Nearly all our series are complete. For one that has not started yet, set a reminder under Coming soon.',
      ],
    },
    {
      heading: 'How do I stop the notifications?',
      paragraphs: [
        'My Account, Settings, Notifications. You can keep the news about your series and drop the rest.',
      ],
    },
    {
      heading: 'How do I delete my account?',
      paragraphs: ['My Account, at the very bottom. Your data goes with it and cannot be brought back.'],
    },
  ],
};
