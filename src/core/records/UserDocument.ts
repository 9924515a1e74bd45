import {clearable, flag, key, listOf, number, recordOf, type Shape, text} from '../documents/Shape';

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

export const signInHistoryShape: Shape<SignInHistory> = {app: number, web: number};

const pqSupportShape: Shape<PqSupport> = {eligibleAt: number, shownAt: number, chatOpenedAt: number};

export const userShape: Shape<UserDocument> = {
  // A document that never had one is still to be written.
  userId: (stored, documentId) => (stored === undefined ? '' : key(stored, documentId)),
  email: clearable(text),
  photoUrl: clearable(text),
  displayName: clearable(text),
  avatarUrl: clearable(text),
  preferences: clearable(listOf(text)),
  accountCreationTime: number,
  lastAttributionHash: text,
  retargetingCount: number,
  hasSeenUpdatedPoliciesModal: flag,
  isEmailConfirmationModalShown: flag,
  hasOptedOutOfSaleOrSharing: flag,
  pqSupport: recordOf(pqSupportShape),
};

export const userRecordShape: Shape<UserRecord> = {
  ...userShape,
  id: text,
  signInHistory: recordOf(signInHistoryShape),
  initialSingInHistory: recordOf(signInHistoryShape),
};
