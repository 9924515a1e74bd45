import {expect, test, type Page} from '@playwright/test';

import {readPlayer, toPlace} from './readPlayer';

/** What a first start after a reinstall waits for. Each may come before or after any other. */
const arrivals = ['link', 'viewer', 'configuration', 'network'] as const;
type Arrival = (typeof arrivals)[number];

/** Runs in the page: on a slow machine a word from outside takes longer than the app waits. */
const letArrive = ({order, link}: {order: readonly Arrival[]; link: string}) =>
  addEventListener('DOMContentLoaded', () => {
    const {http, links, network, remoteConfig} = localServices;
    const steps: Record<Arrival, () => void> = {
      link: () => links.open(link),
      viewer: () => http.release('restoreUserSession'),
      configuration: remoteConfig.release,
      network: () => network.setOnline(true),
    };
    network.setOnline(false);
    http.hold('restoreUserSession');
    remoteConfig.hold();
    order.forEach((arrival, index) => setTimeout(steps[arrival], 400 * (index + 1)));
  });

const ordersOf = (names: readonly Arrival[]): Arrival[][] =>
  names.length < 2
    ? [[...names]]
    : names.flatMap(first =>
        ordersOf(names.filter(name => name !== first)).map(others => [first, ...others]),
      );

/** A series that the demo viewer has left in the middle of a later episode. */
async function findPlace(page: Page) {
  await page.goto('/?gallery=true');
  return page.evaluate(async () => {
    const {documents} = localServices;
    for (const [id, series] of await documents.list('continueWatching/rosa/series')) {
      const path = `continueWatching/rosa/series/${id}`;
      for (const episode of (await documents.list(`${path}/episodes`)).values()) {
        const isPlace = episode?.currentEpisode === series?.currentEpisode && Number(episode?.time) > 2;
        if (isPlace && !series?.finished && Number(series?.currentEpisode) > 2)
          return {id, path, episode: Number(series!.currentEpisode), time: Number(episode!.time)};
      }
    }
    throw new Error('The demo viewer has left no series in the middle');
  });
}

// Slow machines are no failure.
test.setTimeout(180_000);

for (const order of ordersOf(arrivals)) {
  test(`the viewer finds their place when things arrive as ${order.join(', ')}`, async ({page}) => {
    const place = await findPlace(page);
    const link = `lumvexa://open?series_id=${place.id}`;
    const [first, ...later] = order;
    const isLaunchedByLink = first === 'link';
    await page.addInitScript(letArrive, {order: isLaunchedByLink ? later : order, link});
    // Who has watched for long, as on a slow machine, is offered other series on the way out.
    const start = '/?scenario=regular&skipDownloadOnboarding=true&c_exit_recs_skip=true';
    await page.goto(isLaunchedByLink ? `${start}&link=${encodeURIComponent(link)}` : start);

    const lesson = page.getByTestId('player_swipe_tutorial_ok_btn');
    await expect(lesson).toBeVisible({timeout: 60_000});
    await expect.poll(async () => (await readPlayer(page)).cell).toBe(place.episode);
    await lesson.click();
    await expect.poll(async () => (await readPlayer(page)).isRunning).toBe(true);
    expect((await readPlayer(page)).place).toBeGreaterThanOrEqual(toPlace(place.episode, place.time - 0.1));
    await page.keyboard.press('Escape');
    await expect(page.getByTestId('home_screen')).toBeVisible();
    const [viewer, episode, experiments] = await page.evaluate(
      async path => [
        localServices.auth.currentUser()?.uid,
        Number((await localServices.documents.get(path))?.currentEpisode),
        localServices.analytics.events().filter(({name}) => name === 'experiment_assigned').length,
      ],
      place.path,
    );
    expect([viewer, experiments]).toEqual(['rosa', 2]);
    expect(episode).toBeGreaterThanOrEqual(place.episode);
  });
}
