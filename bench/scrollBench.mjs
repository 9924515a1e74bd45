import {quantiles, takeFrames} from './browser.mjs';

const MINUTE = 60_000;
const LONG_FRAME = 50;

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

async function scrollFor(duration, {page, swipe}) {
  const end = Date.now() + duration;
  for (let turn = 0; Date.now() < end; turn++) {
    const row = turn % 4 === 3 ? await findRow(page) : null;
    const isDown = turn % 40 < 20;
    if (row) await swipe({x: 320, y: row}, {x: 60, y: row});
    else await swipe({x: 180, y: isDown ? 620 : 220}, {x: 180, y: isDown ? 220 : 620});
    await page.waitForTimeout(300);
  }
}

/** The other long frames are the browser's: it collects garbage, and draws without a graphics card. */
function report(name, {times, busy}, budget) {
  const long = times.filter(time => time > LONG_FRAME).length;
  console.log(`${name}: ${long} frames over ${LONG_FRAME} ms; budget ${budget}; ${quantiles(times)}`);
  if (long > 0) console.log(`  the app's code ran in ${Math.min(busy, long)} of them`);
}

export async function measureHomeScrolling(browser, address) {
  const opened = await browser.openPage();
  const {page, devtools, close} = opened;
  await page.goto(`${address}?scenario=regular&c_enable_pq_form=false&rcj_enable_movie_promotion={}`);
  await page.waitForSelector('[data-testid="section_2_book_1"]');
  await page.waitForTimeout(5000);
  await takeFrames(page);
  await scrollFor(MINUTE, opened);
  report('Home scrolled for a minute', await takeFrames(page), 2);

  await devtools.send('Emulation.setCPUThrottlingRate', {rate: 4});
  const before = browser.memory();
  await scrollFor(MINUTE, opened);
  report('the same, processor slowed four times', await takeFrames(page), 2);
  console.log(`  browser memory ${before} → ${browser.memory()} MB over that minute`);
  const requests = await page.evaluate(() => localServices.http.requests().length);
  console.log(`  ${requests} requests to functions since the start`);
  await close();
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
    report(`the kit's gallery scrolled ${pass}`, await takeFrames(page), 0);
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
  report('a button pressed, its sheet opened and closed', await takeFrames(page), 0);
  await close();
}
