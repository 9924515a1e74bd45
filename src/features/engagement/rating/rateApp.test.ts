import {setConfigOverride} from '#/core/storage/configOverrides';
import {links} from '#/platform/links/links';
import {inAppReview} from '#/platform/review/inAppReview';
import {supportChat} from '#/platform/services';
import {createAppStore} from '#/shell/store/createAppStore';
import {setIsIntercomInitialized} from '#/state/app/appSlice';

import {rateApp} from './rateApp';

test('praise goes to the store, by its page where it has no prompt; trouble goes to the support', async () => {
  const {store} = createAppStore();
  const review = jest.spyOn(inAppReview, 'request').mockResolvedValue();
  const canOpen = jest.spyOn(links, 'canOpen').mockResolvedValue(true);
  const open = jest.spyOn(links, 'open').mockRejectedValue(new Error('closed'));
  setConfigOverride('enable_in_app_rate_android', 'true');
  setConfigOverride('enable_one_star_support_flow', 'true');

  expect(await rateApp(5)).toBe('rated');
  expect(open).not.toHaveBeenCalled();
  review.mockRejectedValue(new Error('none here'));
  expect(await rateApp(4)).toBe('rated');
  expect(open).toHaveBeenCalledTimes(1);
  canOpen.mockResolvedValue(false);
  expect(await rateApp(4)).toBe('noStore');

  expect(await rateApp(3)).toBe('feedbackForm');
  expect(await rateApp(1)).toBe('feedbackForm');
  store.dispatch(setIsIntercomInitialized(true));
  const present = jest.spyOn(supportChat, 'present').mockResolvedValue();
  jest.spyOn(supportChat, 'updateUser').mockResolvedValue();
  expect(await rateApp(1)).toBe('supportChat');
  present.mockRejectedValue(new Error('offline'));
  expect(await rateApp(1)).toBe('rated');
  jest.restoreAllMocks();
});
