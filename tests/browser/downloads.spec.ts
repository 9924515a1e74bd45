import {expect, test, type Page} from '@playwright/test';

import {QUIET} from './quiet';

const LIBRARY = encodeURIComponent('lumvexa://open?screen=DOWNLOAD_LIBRARY');

async function chooseFirstEpisode(page: Page) {
  await page.goto(`/?scenario=regular&${QUIET}&link=${LIBRARY}`);
  await page.getByTestId('recommended_download_btn_0').click({timeout: 60_000});
  await page.getByTestId('download_onboarding_btn').click();
  await page.getByTestId('download_episode_1').click();
}

test('a download comes whole where bodies have no loop and the small store is full, and plays offline', async ({
  page,
}) => {
  test.slow();
  // As in Safari.
  await page.addInitScript(() => Reflect.deleteProperty(ReadableStream.prototype, Symbol.asyncIterator));
  await chooseFirstEpisode(page);
  await page.evaluate(() => {
    for (let size = 4_000_000; size >= 1; size /= 2) {
      try {
        for (let count = 0; ; count++) localStorage.setItem(`${size} ${count}`, 'x'.repeat(size));
      } catch {
        // No more of this size.
      }
    }
  });
  await page.getByTestId('download_start_btn').click();
  await expect(page.getByTestId('download_episode_1_completed')).toBeVisible();

  await page.getByTestId('download_episodes_library_btn').click();
  await page.evaluate(() => localServices.network.setOnline(false));
  await page.getByTestId('completed_series_item').click();
  await page.getByTestId('completed_episode_1').click();
  await page.waitForFunction(() =>
    [...document.querySelectorAll<HTMLVideoElement>('[data-testid=offline_player_screen] video')].some(
      video => video.currentTime > 1,
    ),
  );
});

test('a browser that refuses all storage shows the app, and says that there is no room for downloads', async ({
  page,
}) => {
  await page.addInitScript(() => {
    const refuse = () => {
      throw new DOMException('The operation is insecure.', 'SecurityError');
    };
    Object.defineProperty(window, 'localStorage', {get: refuse, configurable: true});
    IDBFactory.prototype.open = refuse;
    LockManager.prototype.request = async () => refuse();
  });
  await chooseFirstEpisode(page);
  // It goes by itself.
  const message = page.getByText("There isn't enough space on your device").waitFor();
  await page.getByTestId('download_start_btn').click();
  await message;
});
