import {act, renderHook, waitFor} from '@testing-library/react-native';

import {ONE_SECOND_IN_MS} from '#/core/constants/time';
import {setConfigOverride} from '#/core/storage/configOverrides';
import {getMainScreen} from '#/features/home/document/getMainScreen';
import {createAppStore} from '#/shell/store/createAppStore';
import {onScreen} from '#tests/onScreen';

import {useFindYourVibeTab} from './useFindYourVibeTab';
import {VIBE_TABS} from './vibeTabs';

test('a mood that has been read lets go of a series that is withdrawn', async () => {
  const {store} = createAppStore();
  const {result} = renderHook(() => useFindYourVibeTab(VIBE_TABS[0], true), onScreen(store));
  const shown = () => result.current.series.map(({videoId}) => videoId);
  await waitFor(() => expect(shown().length).toBeGreaterThan(1), {timeout: 20 * ONE_SECOND_IN_MS});
  const [first, ...others] = shown();
  setConfigOverride('remove_content_data', JSON.stringify([first]));
  await act(() => store.dispatch(getMainScreen('en')));
  await waitFor(() => expect(shown()).toEqual(others));
});
