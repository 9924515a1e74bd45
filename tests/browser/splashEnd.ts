import {type Page} from '@playwright/test';

/** The splash takes all touches. A page that has drawn nothing yet has none either. */
export const splashEnd = (page: Page) =>
  page.waitForFunction(
    () =>
      document.querySelector('#root [data-testid]') !== null &&
      document.querySelector('[data-testid="splash"]') === null,
  );
