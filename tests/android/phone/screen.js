const anyModule = require('./anyModule');

/** Of the window, and of every view. */
const frame = {x: 0, y: 0, width: 400, height: 800};

/** What the app holds of a view is an empty object: some packages copy all that they find in it. */
const views = new WeakMap();

function createNode(view) {
  const node = {};
  views.set(node, view);
  return node;
}

function cloneNode(node, {props, children = [...views.get(node).children]} = {}) {
  const view = views.get(node);
  return createNode({...view, props: {...view.props, ...props}, children});
}

let drawn = [];
let sendEvent;

const listViews = (nodes = drawn) =>
  nodes.map(node => views.get(node)).flatMap(view => [view, ...listViews(view.children)]);

const measured = new WeakSet();

function tellOfNewViews() {
  for (const {name, props, handle} of listViews()) {
    if (measured.has(handle)) continue;
    measured.add(handle);
    if (props.onLayout) sendEvent(handle, 'topLayout', {layout: frame});
    if (name === 'RNCSafeAreaProvider')
      sendEvent(handle, 'topInsetsChange', {frame, insets: {top: 24, right: 0, bottom: 0, left: 0}});
    if (name.includes('VideoView')) sendEvent(handle, 'topFirstFrameRender', {});
  }
}

globalThis.nativeFabricUIManager = anyModule(
  {
    createNode: (_tag, name, _root, props, handle) =>
      createNode({name, props: {...props}, handle, children: []}),
    cloneNode: node => cloneNode(node),
    cloneNodeWithNewProps: (node, props) => cloneNode(node, {props}),
    cloneNodeWithNewChildren: (node, children = []) => cloneNode(node, {children}),
    // The children are left out when there are none.
    cloneNodeWithNewChildrenAndProps: (node, ...rest) =>
      cloneNode(node, {props: rest.pop(), children: rest.pop() ?? []}),
    appendChild(node, child) {
      views.get(node).children.push(child);
      return node;
    },
    createChildSet: () => [],
    appendChildToSet: (set, child) => void set.push(child),
    completeRoot(_root, set) {
      drawn = set;
      phone.onDraw?.(module.exports);
      setTimeout(tellOfNewViews);
    },
    registerEventHandler: handler => void (sendEvent = handler),
    measure: (_node, tell) => tell(...Object.values(frame), 0, 0),
  },
  () => undefined,
);
globalThis.RN$LegacyInterop_UIManager_getConstants = () => ({});
globalThis.RN$LegacyInterop_UIManager_getConstantsForViewManager = () => null;

module.exports = {
  countViews: () => listViews().length,
  listTestIds: () => listViews().flatMap(({props}) => props.testID ?? []),
  /** Gives the press itself, for who measures what the app makes of it. */
  findPress(testId) {
    const {handle} = listViews().find(({props}) => props.testID === testId);
    return () => sendEvent(handle, 'topClick', {});
  },
  press: testId => module.exports.findPress(testId)(),
};
