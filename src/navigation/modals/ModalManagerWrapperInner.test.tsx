import {act, render} from '@testing-library/react-native';
import {lazy, useImperativeHandle} from 'react';

import {createAppStore} from '#/shell/store/createAppStore';
import {closeModal, openModal} from '#/state/app/modalsSlice';
import {setLanguage} from '#/state/language/languageSlice';
import {inStore} from '#tests/inStore';

import {ModalManagerWrapperInner} from './ModalManagerWrapperInner';
import {type ModalComponentProps} from './RegisteredModal';

test('a modal is loaded when it first opens, follows the stack and is drawn anew in another language', async () => {
  const log: string[] = [];
  let closeByHand!: () => void;
  function Sheet({ref, onDismissCb, place}: ModalComponentProps & {place?: string}) {
    closeByHand = onDismissCb;
    useImperativeHandle(ref, () => ({
      present: () => void log.push(`present ${place}`),
      dismiss() {
        log.push('dismiss');
        onDismissCb();
      },
    }));
    return null;
  }
  const load = jest.fn(async () => ({default: Sheet}));
  const modals = [{name: 'ContactUsModal' as const, component: lazy(load)}];
  const {store} = createAppStore();
  const dispatch = (action: Parameters<typeof store.dispatch>[0]) =>
    act(async () => void store.dispatch(action));
  render(<ModalManagerWrapperInner modals={modals} />, inStore(store));
  await dispatch(openModal({name: 'WidgetGuideModal'}));
  expect(load).not.toHaveBeenCalled();

  await dispatch(openModal({name: 'ContactUsModal', data: {place: 'a'}}));
  const closeFirst = closeByHand;
  await dispatch(setLanguage('de'));
  await act(async () => closeFirst());
  expect(store.getState().Modals.stack).toHaveLength(2);
  await dispatch(closeModal('ContactUsModal'));
  await dispatch(setLanguage('en'));
  expect(log).toEqual(['present a', 'present a', 'dismiss']);
  await dispatch(openModal({name: 'ContactUsModal'}));
  expect(log.at(-1)).toBe('present undefined');

  const stop = store.subscribe(() => {
    stop();
    store.dispatch(openModal({name: 'ContactUsModal', data: {place: 'opened while it closed'}}));
  });
  await act(async () => closeByHand());
  expect(log.at(-1)).toMatch(/^present/);
  expect(log).toHaveLength(5);
});
