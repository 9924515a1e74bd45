import {createAppStore} from '#/shell/store/createAppStore';
import {selectorIsCovered} from '#/state/app/layers';
import {openModal, setScreenInView} from '#/state/app/modalsSlice';

import {openSeries} from './openSeries';

test('a prompt that opens while the viewer chooses a series waits for their return', () => {
  const {store} = createAppStore();
  const isCovered = () => selectorIsCovered('screen')(store.getState());
  store.dispatch(setScreenInView('home'));
  store.dispatch(openModal({name: 'LoginModal'}));
  openSeries({series: {id: 's', videoId: 's', name: 'Series'}, place: 'Row', section: 'Home'});
  store.dispatch(setScreenInView('player'));
  expect(isCovered()).toBe(false);
  store.dispatch(setScreenInView('home'));
  expect(isCovered()).toBe(true);
});
