import {isAvailableAsync, requestReview} from 'expo-store-review';

export const inAppReview = {
  /** The store's own prompt. Fails where the store has none, as in a browser. */
  async request() {
    if (!(await isAvailableAsync())) throw new Error('No in-app review here');
    await requestReview();
  },
};
