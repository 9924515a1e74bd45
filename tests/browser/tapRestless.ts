import {expect, type Locator} from '@playwright/test';

const takesTaps = (button: Element) => {
  const {x, y, width, height} = button.getBoundingClientRect();
  return button.contains(document.elementFromPoint(x + width / 2, y + height / 2));
};

/** For a button whose light never rests, in a prompt that takes no taps while it comes up. */
export async function tapRestless(button: Locator) {
  await expect.poll(() => button.evaluate(takesTaps)).toBe(true);
  await button.click({force: true});
}
