import {clipboard} from '#/platform/clipboard/clipboard';

import {copyText} from './copyText';
import {addToastHost} from './toast';

test('a copy is confirmed, a refused one is owned up to, and nothing is no copy', async () => {
  const shown = jest.fn();
  addToastHost(shown);
  const write = jest.spyOn(clipboard, 'write').mockResolvedValue();
  expect(await copyText('', 'linkCopied')).toBe(false);
  expect(write).not.toHaveBeenCalled();

  expect(await copyText('a link', 'linkCopied')).toBe(true);
  expect(write).toHaveBeenCalledWith('a link');
  expect(shown).toHaveBeenLastCalledWith(expect.objectContaining({type: 'success', position: 'top'}));

  write.mockRejectedValue(new Error());
  expect(await copyText('a link', 'linkCopied', {position: 'bottom'})).toBe(false);
  expect(shown).toHaveBeenLastCalledWith(expect.objectContaining({type: 'error', position: 'bottom'}));
  const onRefused = jest.fn();
  await copyText('a number', 'contactCopied', {onRefused});
  expect(onRefused).toHaveBeenCalledTimes(1);
  expect(shown).toHaveBeenCalledTimes(2);
});
