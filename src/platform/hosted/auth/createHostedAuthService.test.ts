/** @jest-environment node */
import {createHostedAuthService} from './createHostedAuthService';

// Without its native half the phone's client can't be loaded, but its class of accounts can.
jest.mock('./authSdk', () => jest.requireActual('./authSdk.web'));
const {default: User} = jest.requireActual(
  '../../../../node_modules/@react-native-firebase/auth/dist/module/User.js',
);

test('the account is read from the phone’s own client', () => {
  const currentUser = new User(null, {
    uid: 'rosa',
    email: 'rosa@example.com',
    providerData: [{providerId: 'password'}],
    metadata: {creationTime: 1_000, lastSignInTime: 2_000},
  });
  expect(createHostedAuthService({currentUser} as never, async () => undefined).currentUser()).toEqual({
    uid: 'rosa',
    isAnonymous: false,
    displayName: null,
    email: 'rosa@example.com',
    photoUrl: null,
    providerIds: ['password'],
    createdAt: 1_000,
    lastSignInAt: 2_000,
  });
});
