/** The sign-in providers' own sheets, each in the words of its client. */

export interface GoogleSignIn {
  isSupported: boolean;
  configure(options: {webClientId: string}): void;
  /** Fails when they are missing; the system may offer to bring them up to date first. */
  hasPlayServices(options: {showPlayServicesUpdateDialog: boolean}): Promise<boolean>;
  hasPreviousSignIn(): boolean;
  signOut(): Promise<unknown>;
  signIn(): Promise<
    | {type: 'cancelled'}
    | {
        type: 'success';
        data: {
          idToken: string | null;
          user: {id: string; givenName: string | null; familyName: string | null};
        };
      }
  >;
}

export interface FacebookLogin {
  isSupported: boolean;
  logInWithPermissions(
    permissions: readonly string[],
    tracking: 'limited',
    /** The digest of the raw nonce. */
    nonce: string,
  ): Promise<{isCancelled: boolean}>;
  currentAccessToken(): Promise<string | null>;
  currentProfile(): Promise<{
    userID: string | null;
    firstName: string | null;
    lastName: string | null;
  } | null>;
}

export interface AppleSignIn {
  isSupported: boolean;
  performRequest(request: {scopes: readonly ('fullName' | 'email')[]}): Promise<
    | {type: 'cancelled'}
    | {
        type: 'success';
        identityToken: string | null;
        /** As it was before it was digested for the request. */
        nonce: string;
        user: string | null;
        fullName: {givenName: string | null; familyName: string | null} | null;
      }
  >;
}
