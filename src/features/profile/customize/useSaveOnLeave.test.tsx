import {
  createNavigationContainerRef,
  createNavigatorFactory,
  NavigationContainer,
  StackActions,
  StackRouter,
  useNavigationBuilder,
} from '@react-navigation/native';
import {act, render} from '@testing-library/react-native';
import {type ReactNode} from 'react';

import {setupI18n} from '#/core/languages/setupI18n';
import '#/platform/services';

import {useSaveOnLeave} from './useSaveOnLeave';

function TopScreen({children}: {children: ReactNode}) {
  const {state, descriptors, NavigationContent} = useNavigationBuilder(StackRouter, {children});
  return <NavigationContent>{descriptors[state.routes[state.index]!.key]!.render()}</NavigationContent>;
}
const Stack = createNavigatorFactory(TopScreen)();

const {network} = localServices;
const save = jest.fn<Promise<boolean>, []>();
const showSaved = jest.fn();
const Nothing = () => null;

let isChanged = true;
function Editor() {
  useSaveOnLeave({isChanged, save, showSaved});
  return null;
}

/** The editor lies over two other screens. */
function open() {
  const navigation = createNavigationContainerRef<Record<string, undefined>>();
  const routes = [{name: 'Root'}, {name: 'Below'}, {name: 'Editor'}];
  render(
    <NavigationContainer ref={navigation} initialState={{routes}}>
      <Stack.Navigator>
        <Stack.Screen name="Root" component={Nothing} />
        <Stack.Screen name="Below" component={Nothing} />
        <Stack.Screen name="Editor" component={Editor} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  return {
    back: () => act(async () => navigation.dispatch(StackActions.pop())),
    place: () => navigation.getCurrentRoute()?.name,
  };
}

beforeAll(() => setupI18n('en'));
beforeEach(() => {
  isChanged = true;
  save.mockReset();
});
afterEach(() => network.reset());

test('leaves at once without changes, and with them as soon as they are saved', async () => {
  isChanged = false;
  const unchanged = open();
  await unchanged.back();
  expect([unchanged.place(), save.mock.calls.length]).toEqual(['Below', 0]);

  isChanged = true;
  let finish = (_: boolean) => {};
  save.mockReturnValue(new Promise(resolve => (finish = resolve)));
  const {back, place} = open();
  await back();
  expect(place()).toBe('Editor');
  await act(async () => finish(true));
  expect(place()).toBe('Below');
});

test('a failure keeps the viewer once', async () => {
  save.mockResolvedValue(false);
  const {back, place} = open();
  await back();
  expect(place()).toBe('Editor');
  await back();
  expect([place(), save.mock.calls.length]).toEqual(['Below', 2]);
});

test('who insists leaves during the save, whose end closes no other screen', async () => {
  let finish = (_: boolean) => {};
  save.mockReturnValue(new Promise(resolve => (finish = resolve)));
  const {back, place} = open();
  await back();
  await back();
  await act(async () => finish(true));
  expect([place(), save.mock.calls.length]).toEqual(['Below', 1]);
});

test('without a network nobody waits for the server', async () => {
  save.mockReturnValue(new Promise(() => {}));
  const {back, place} = open();
  await back();
  expect(place()).toBe('Editor');
  await act(async () => network.setOnline(false));
  expect([place(), showSaved.mock.calls.length]).toEqual(['Below', 1]);
});
