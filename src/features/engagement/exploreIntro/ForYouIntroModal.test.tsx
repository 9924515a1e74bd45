import {BottomSheetModalProvider} from '@gorhom/bottom-sheet';
import {render} from '@testing-library/react-native';
import {Provider} from 'react-redux';
import {SafeAreaInsetsContext} from 'react-native-safe-area-context';

import {createAppStore} from '#/shell/store/createAppStore';
import {selectorHasShownForYouIntro} from '#/state/profile/userSelectors';

import {ForYouIntroModal} from './ForYouIntroModal';

test('the introduction gives up its turn when the viewer has left Home before it could open', () => {
  const {store} = createAppStore();
  const onClose = jest.fn();
  render(
    <SafeAreaInsetsContext value={{top: 0, right: 0, bottom: 0, left: 0}}>
      <Provider store={store}>
        <BottomSheetModalProvider>
          <ForYouIntroModal isOpen onClose={onClose} />
        </BottomSheetModalProvider>
      </Provider>
    </SafeAreaInsetsContext>,
  );
  expect(onClose).toHaveBeenCalledTimes(1);
  expect(selectorHasShownForYouIntro(store.getState())).toBe(false);
});
