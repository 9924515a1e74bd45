import {act, renderHook, waitFor} from '@testing-library/react-native';
import {useEffect} from 'react';

import {setupI18n} from '#/core/languages/setupI18n';
import {showLanguage} from '#/core/languages/showLanguage';
import {useAppSelector} from '#/core/store/hooks';
import {createAppStore} from '#/shell/store/createAppStore';
import {selectorLanguage} from '#/state/language/languageSelectors';
import {inStore} from '#tests/inStore';

import {useLanguageSelection} from './useLanguageSelection';

/** As the app does it: the texts follow the stored language. */
function useShownSelection() {
  const language = useAppSelector(selectorLanguage);
  useEffect(() => void showLanguage(language), [language]);
  return useLanguageSelection();
}

function open() {
  const {store} = createAppStore();
  const {result, unmount} = renderHook(useShownSelection, inStore(store));
  return {unmount, selection: () => result.current, stored: () => selectorLanguage(store.getState())};
}

beforeAll(() => setupI18n('en'));

// Hebrew has no texts: English ones stand in, and the change must end all the same.
test.each(['de', 'he'] as const)(
  '%s is marked at once and applied when the finger leaves',
  async language => {
    const {selection, stored} = open();
    act(() => selection().onPressIn());
    act(() => selection().onPress(language));
    expect([selection().selectedLanguage, selection().isApplying, stored()]).toEqual([language, true, 'en']);
    act(() => selection().onPressOut());
    await waitFor(() => expect([stored(), selection().isApplying]).toEqual([language, false]));
  },
);

test('a choice counts also when the screen closes under the finger', async () => {
  const {selection, stored, unmount} = open();
  act(() => selection().onPressIn());
  act(() => selection().onPress('de'));
  unmount();
  await waitFor(() => expect(stored()).toBe('de'));
});
