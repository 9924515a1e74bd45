import {useEffect} from 'react';

import {type ELinkProviderType} from '#/core/constants/enumerations/ELinkProviderType';
import {useAppSelector} from '#/core/store/hooks';
import {selectorLoginInProgress} from '#/state/identity/authSelectors';

import {type OnSignedIn, type SignInPlace} from './attempt';
import {handleCheckUserEmailExists, handleEmailLogin, handleSignUpWithEmail} from './emailAccounts';
import {handleSignInWithCustomToken, type WebLogin} from './handleSignInWithCustomToken';
import {prepareProviders, type Provider, providers} from './providers';
import {signInWithProvider} from './signInWithProvider';

/** Every way to sign in, for the screen at `place`. Each answers a `SignInOutcome`. */
export function useSocialSignIn(place?: string, {fromOnboarding}: {fromOnboarding?: boolean} = {}) {
  useEffect(prepareProviders, []);
  const screen: SignInPlace = {place, fromOnboarding};
  const via = (provider: Provider) => (onSignedIn?: OnSignedIn, linkType?: ELinkProviderType) =>
    signInWithProvider(provider, screen, onSignedIn, linkType);
  return {
    handleGoggleSignIn: via(providers.Google),
    handleFacebookSignIn: via(providers.Facebook),
    handleAppleSignIn: via(providers.Apple),
    handleEmailLogin: (email: string, password: string, onSignedIn?: OnSignedIn) =>
      handleEmailLogin(screen, email, password, onSignedIn),
    handleSignUpWithEmail: (email: string, password: string, createdAt: number, onSignedIn?: OnSignedIn) =>
      handleSignUpWithEmail(screen, email, password, createdAt, onSignedIn),
    handleCheckUserEmailExists,
    handleSignInWithCustomToken: (login: WebLogin, onSignedIn?: OnSignedIn) =>
      handleSignInWithCustomToken(screen, login, onSignedIn),
    isInProgress: useAppSelector(selectorLoginInProgress),
  };
}
