import {SheetChain} from './SheetChain';

function openMenu() {
  const chain = new SheetChain();
  const onEnd = jest.fn();
  const visible: string[] = [];
  const create = (name: string) => {
    const events = chain.listen(name, onEnd);
    const leaveView = () => visible.splice(visible.indexOf(name), 1);
    let isClosing = false;
    chain.register(name, {
      present() {
        if (visible.includes(name)) events.onShown();
        else visible.push(name);
      },
      dismiss() {
        if (isClosing || !visible.includes(name)) return;
        isClosing = true;
        events.onClosing();
      },
    });
    return {
      ...events,
      fall() {
        expect(isClosing).toBe(true);
        isClosing = false;
        leaveView();
        events.onDismiss();
      },
    };
  };
  const sheets = {menu: create('menu'), quality: create('quality')};
  chain.show('menu');
  sheets.menu.onShown();
  chain.show('quality');
  return {chain, onEnd, visible, ...sheets};
}

test('a sheet covers the menu before that falls, and who leaves it comes back the same way', () => {
  const {chain, onEnd, visible, menu, quality} = openMenu();
  expect(visible).toEqual(['menu', 'quality']);
  quality.onShown();
  menu.fall();
  quality.onLeave();
  expect(visible).toEqual(['quality', 'menu']);
  menu.onShown();
  quality.fall();
  expect([visible, onEnd.mock.calls]).toEqual([['menu'], []]);

  const next = jest.fn();
  chain.end(next);
  menu.fall();
  expect([next.mock.calls.length, onEnd.mock.calls.length]).toEqual([1, 0]);
});

test('back while a sheet rises leads to the menu, and once more to the picture', () => {
  const {onEnd, visible, menu, quality} = openMenu();
  quality.onLeave();
  quality.onLeave();
  quality.fall();
  expect(onEnd).not.toHaveBeenCalled();
  menu.fall();
  expect([visible, onEnd.mock.calls.length]).toEqual([[], 1]);
});

test('a choice closes all that is open, and ends once', () => {
  const {chain, onEnd, menu, quality} = openMenu();
  chain.settle();
  quality.onLeave();
  menu.fall();
  expect(onEnd).not.toHaveBeenCalled();
  quality.fall();
  expect(onEnd).toHaveBeenCalledTimes(1);
});
