import {createAppStore} from '#/shell/store/createAppStore';

import {handleDeeplink} from './handleDeeplink';

test.each([
  ['lumvexa://message?action=navigateTo&screen=MY_LIST', {pendingScreenRedirect: {screen: 'MY_LIST'}}],
  ['lumvexa://message?action=navigateTo&series_id=neon', {pendingPlayerRedirect: {videoId: 'neon'}}],
  ['lumvexa://message?action=openModal&trigger=crm2', {pqFormPendingCrm: {trigger: 'crm2', source: 'push'}}],
  // Not ours, or nothing that a message may ask for.
  ['lumvexa://app?action=navigateTo&screen=MY_LIST', {}],
  ['lumvexa://message?action=navigateTo&screen=ROOT_LOGIN', {}],
  ['lumvexa://message?action=navigateTo&series_id=..%2Fusers%2Fa', {}],
  ['lumvexa://message?action=openModal&trigger=support_closed', {}],
  ['lumvexa://message?action=constructor', {}],
  [null, {}],
])('%s', (link, expected) => {
  const {store} = createAppStore();
  handleDeeplink(link);
  const {pendingScreenRedirect, pendingPlayerRedirect, pqFormPendingCrm} = store.getState().App;
  const nothing = {pendingScreenRedirect: null, pendingPlayerRedirect: null, pqFormPendingCrm: null};
  expect({pendingScreenRedirect, pendingPlayerRedirect, pqFormPendingCrm}).toMatchObject({
    ...nothing,
    ...expected,
  });
});
