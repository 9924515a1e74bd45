import {quantiles, takeFrames} from './browser.mjs';

const MINUTE = 60_000;
const LONG_FRAME = 50;
/** Three refreshes may read as 50.1 ms. */
const ROUNDING = 1;
const SLOW = 4;

/** The middle of a row in view that has more cards than fit. A swipe elsewhere would turn the sub-tab. */
const findRow = page =>
  page.evaluate(() => {
    for (const list of document.querySelectorAll('[data-testid="home_screen"] *')) {
      if (list.scrollWidth < list.clientWidth + 200 || getComputedStyle(list).overflowX !== 'auto') continue;
      const {left, top, bottom} = list.getBoundingClientRect();
      if (left === 0 && top > 150 && bottom < innerHeight - 120) return (top + bottom) / 2;
    }
    return null;
  });

/** Down to the last row, or for a minute. Every fourth swipe moves a row. */
async function passOver({page, swipe}) {
  await takeFrames(page);
  const end = Date.now() + MINUTE;
  for (let turn = 0; Date.now() < end && !(await page.evaluate(isAtEnd)); turn++) {
    const row = turn % 4 === 3 ? await findRow(page) : null;
    if (row) await swipe({x: 320, y: row}, {x: 60, y: row});
    else await swipe({x: 180, y: 620}, {x: 180, y: 220});
    await page.waitForTimeout(300);
  }
  return takeFrames(page);
}

const isAtEnd = () => {
  const {scrollTop, clientHeight, scrollHeight} = findList();
  return scrollTop + clientHeight >= scrollHeight - 1;
};

/** The list is what can be scrolled down the farthest. */
const watchList = () => {
  const room = ({scrollHeight, clientHeight}) => scrollHeight - clientHeight;
  globalThis.findList = () =>
    [...document.querySelectorAll('[data-testid="home_screen"] *')].reduce((list, element) =>
      room(element) > room(list) && getComputedStyle(element).overflowY === 'auto' ? element : list,
    );
};

/** Each time in a page of its own, where no row was drawn yet. */
async function measurePasses(name, open, budgets) {
  const first = [];
  const second = [];
  for (let round = 0; round < 3; round++) {
    const opened = await open();
    const {page, devtools, close} = opened;
    await devtools.send('Emulation.setCPUThrottlingRate', {rate: SLOW});
    first.push(await passOver(opened));
    await page.evaluate(() => findList().scrollTo(0, 0));
    await page.waitForTimeout(3000);
    second.push(await passOver(opened));
    await close();
  }
  report(`${name}, for the first time`, first, budgets.first);
  report(`${name}, again`, second, budgets.second);
}

/** As many rows of Home's own posters, without any script: what the browser itself needs. */
const createPlainPage = posters => {
  const cards = posters.map(address => `<img loading="lazy" src="${address}">`).join('');
  return `<!doctype html><meta name="viewport" content="width=device-width"><style>
    body {margin: 0; background: #040405} main {height: 100vh; overflow: hidden auto}
    .row {display: flex; gap: 8px; overflow: auto hidden; margin: 48px 0 0}
    img {flex: none; width: 110px; height: 165px; border-radius: 8px; object-fit: cover}
    </style><div data-testid="home_screen"><main>${`<div class="row">${cards}</div>`.repeat(30)}</main></div>`;
};

/** The other long frames are the browser's: it collects garbage, and draws without a graphics card. */
function report(name, passes, budget) {
  const times = passes.flatMap(pass => pass.times);
  const busy = passes.reduce((sum, pass) => sum + pass.busy, 0);
  const long = times.filter(time => time > LONG_FRAME + ROUNDING).length;
  const minutes = times.reduce((sum, time) => sum + time, 0) / MINUTE;
  const rate = (long / minutes).toFixed(1);
  console.log(
    `${name}: ${rate} frames over ${LONG_FRAME} ms a minute; budget ${budget}; ${quantiles(times)}`,
  );
  if (long > 0) console.log(`  the app's code ran in ${Math.min(busy, long)} of them`);
}

export async function measureHomeScrolling(browser, address) {
  async function openHome() {
    const home = await browser.openPage();
    await home.page.addInitScript(watchList);
    await home.page.goto(`${address}?scenario=regular&c_enable_pq_form=false&rcj_enable_movie_promotion={}`);
    await home.page.waitForSelector('[data-testid="section_2_book_1"]');
    await home.page.waitForTimeout(5000);
    return home;
  }
  // Also compiles the browser's shaders, which takes long without a graphics card.
  const home = await openHome();
  const before = browser.memory();
  await passOver(home);
  console.log(`Home scrolled: browser memory ${before} → ${browser.memory()} MB`);
  const requests = await home.page.evaluate(() => localServices.http.requests().length);
  console.log(`  ${requests} requests to functions since the start`);
  const posters = await home.page.evaluate(() =>
    [...new Set(Array.from(document.images, ({src}) => src))].filter(src => src.startsWith('http')),
  );
  await home.close();
  await measurePasses('  processor slowed four times', openHome, {first: 5, second: 2});

  async function openPlainPage() {
    const plain = await browser.openPage();
    await plain.page.addInitScript(watchList);
    const plainPage = {contentType: 'text/html', body: createPlainPage(posters.slice(0, 14))};
    await plain.page.route(`${address}plain`, route => route.fulfill(plainPage));
    await plain.page.goto(`${address}plain`);
    await plain.page.waitForTimeout(2000);
    return plain;
  }
  await measurePasses('  a plain page with the same posters', openPlainPage, {first: 0, second: 0});
}

export async function measureGallery(browser, address) {
  const opened = await browser.openPage();
  const {page, close} = opened;
  await page.goto(`${address}?gallery=true`);
  await page.waitForTimeout(4000);
  for (const pass of ['for the first time, shaders compiled on the way', 'again']) {
    await takeFrames(page);
    for (let turn = 0; turn < 24; turn++) {
      const [from, to] = turn < 12 ? [620, 200] : [200, 620];
      await opened.swipe({x: 180, y: from}, {x: 180, y: to});
      await page.waitForTimeout(250);
    }
    report(`the kit's gallery scrolled ${pass}`, [await takeFrames(page)], 0);
  }

  const opener = page.getByTestId('gallery_sheet');
  await opener.scrollIntoViewIfNeeded();
  await page.waitForTimeout(1000);
  await takeFrames(page);
  for (let turn = 0; turn < 5; turn++) {
    await opener.click();
    await page.waitForTimeout(900);
    await page.keyboard.press('Escape');
    await page.waitForTimeout(900);
  }
  report('a button pressed, its sheet opened and closed', [await takeFrames(page)], 0);
  await close();
}
