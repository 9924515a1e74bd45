import {v4 as uuid} from 'uuid';

import {demoAccounts} from '#demo/accounts';

import type {AppleSignIn, FacebookLogin, GoogleSignIn} from '../../auth/providerClients';
import {networkControls} from '../../network/network';
import {accountChooser, fullName, type Person} from './accountChooser';
import {createIdentityToken} from './identityTokens';

type ProviderId = 'google.com' | 'facebook.com' | 'apple.com';
type Answer = Person | 'cancelled' | 'failed';

/** Has no account in the app until she signs in for the first time. */
const newcomer: Person = {id: 'mia', email: 'mia@example.com', givenName: 'Mia', familyName: 'Sommer'};

const known = ({uid, email, displayName}: (typeof demoAccounts)['google']): Person => ({
  id: uid,
  email,
  givenName: displayName ?? '',
  familyName: null,
});

const sheets: Record<ProviderId, {title: string; people: readonly Person[]}> = {
  'google.com': {title: 'Google', people: [known(demoAccounts.google), newcomer]},
  'facebook.com': {title: 'Facebook', people: [known(demoAccounts.facebook), newcomer]},
  'apple.com': {title: 'Apple', people: [known(demoAccounts.apple), newcomer]},
};

const prepared: Answer[] = [];

export const providerControls = {
  /** Answers the next sheet of a provider in place of the viewer. */
  answerNext: (answer: 'newcomer' | Answer) => void prepared.push(answer === 'newcomer' ? newcomer : answer),
};

/** Nothing when the viewer leaves the sheet. */
async function choosePerson(providerId: ProviderId): Promise<Person | undefined> {
  const answer = prepared.shift();
  if (answer === 'failed' || !networkControls.isOnline) throw new Error(`${providerId} can't be reached`);
  if (answer === 'cancelled') return undefined;
  if (answer) return answer;
  const {title, people} = sheets[providerId];
  return accountChooser.ask(title, people);
}

const toToken = (person: Person) =>
  createIdentityToken({id: person.id, email: person.email, name: fullName(person)});

export const localGoogleSignIn: GoogleSignIn = {
  isSupported: true,
  configure: () => undefined,
  hasPlayServices: async () => true,
  hasPreviousSignIn: () => false,
  signOut: async () => null,
  async signIn() {
    const person = await choosePerson('google.com');
    if (!person) return {type: 'cancelled'};
    return {type: 'success', data: {idToken: toToken(person), user: person}};
  },
};

let facebookUser: Person | undefined;

export const localFacebookLogin: FacebookLogin = {
  isSupported: true,
  async logInWithPermissions() {
    facebookUser = await choosePerson('facebook.com');
    return {isCancelled: !facebookUser};
  },
  currentAccessToken: async () => (facebookUser ? toToken(facebookUser) : null),
  currentProfile: async () =>
    facebookUser
      ? {userID: facebookUser.id, firstName: facebookUser.givenName, lastName: facebookUser.familyName}
      : null,
};

export const localAppleSignIn: AppleSignIn = {
  isSupported: true,
  async performRequest() {
    const person = await choosePerson('apple.com');
    if (!person) return {type: 'cancelled'};
    return {
      type: 'success',
      identityToken: toToken(person),
      nonce: uuid(),
      user: person.id,
      fullName: person,
    };
  },
};
