/** `users/{uid}/metadata/signInHistory`: when the account last signed in, in ms since 1970. */
export type SignInHistory = {app?: number; web?: number};

/** When the satisfaction form and the support chat met the viewer, in ms since 1970. */
type PqSupport = {eligibleAt?: number; shownAt?: number; chatOpenedAt?: number};

/** `users/{uid}` */
export type UserDocument = {
  userId: string;
  email?: string | null;
  photoUrl?: string | null;
  displayName?: string | null;
  avatarUrl?: string | null;
  /** Ids of the genres that the viewer chose. */
  preferences?: string[] | null;
  /** In ms since 1970. */
  accountCreationTime?: number;
  lastAttributionHash?: string;
  retargetingCount?: number;
  hasSeenUpdatedPoliciesModal?: boolean;
  isEmailConfirmationModalShown?: boolean;
  hasOptedOutOfSaleOrSharing?: boolean;
  pqSupport?: PqSupport;
};

/** The viewer as the store holds them: the document and what was read beside it. */
export type UserRecord = UserDocument & {
  id?: string;
  signInHistory?: SignInHistory;
  /** The history before the latest sign-in. */
  initialSingInHistory?: SignInHistory;
};
