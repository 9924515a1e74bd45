import {type AttributionDocument} from '#/core/records/AttributionDocument';
import {type ContentFlowRecord} from '#/core/records/ContentFlowRecord';
import {
  type AcceptedLegalDocs,
  type LegalDocAcceptanceType,
  type LegalDocsManifest,
} from '#/core/records/LegalDocs';
import {type PhoneState} from '#/core/records/PhoneState';
import {type UserRecord} from '#/core/records/UserDocument';
import {defineRequest} from '#/core/store/defineRequest';

type UserId = {userId: string};

export type UserCreation = UserId & {
  displayName: string | null;
  email: string | null;
  photoUrl?: null;
  isSignUp?: boolean;
  isAnonymousCreate?: boolean;
};

export type UserUpdate = UserId &
  Partial<Pick<UserRecord, 'displayName' | 'email' | 'photoUrl' | 'avatarUrl' | 'preferences'>>;

export type UserFetch = UserId & {
  trackQuestionAnswered?: boolean;
  loginMethod?: 'anonymous' | 'apple' | 'google' | 'email' | 'unknown';
};

export const createUserRequest = defineRequest<UserCreation, UserRecord>('user/createUser');

/** Without a payload when there was no document to update. */
export const updateUserRequest = defineRequest<UserUpdate, UserRecord | undefined>('user/updateUser');

/** Without a payload when there is no document. */
export const getUserRequest = defineRequest<UserFetch, UserRecord | undefined>('user/fetchUser');

export const getAgeConfirmedSeriesIdsRequest = defineRequest<UserId, string[]>(
  'user/getAgeConfirmedSeriesIds',
  'user',
);

export type FinishedEpisodesEvents = Partial<Record<string, boolean>>;

export const getFinishedEpisodesEventsRequest = defineRequest<UserId, FinishedEpisodesEvents | undefined>(
  'user/getFinishedEpisodesEvents',
  'user',
);

export const setFinishedEpisodesEventsRequest = defineRequest<
  UserId & {eventName: string; eventStatus: boolean},
  FinishedEpisodesEvents
>('user/setFinishedEpisodesEvents', 'user');

/** Null when no feature needs the document. */
export const getAppAttributionRequest = defineRequest<void, AttributionDocument | null>(
  'user/getAppAttribution',
  'user',
);

export const setContentFlowRequest = defineRequest<ContentFlowRecord>('user/setContentFlow', 'user');

export type LastAttribution = Partial<
  Record<'af_ad' | 'af_ad_id' | 'af_adset' | 'af_adset_id' | 'media_source' | 'campaign', string>
>;

/** Without a payload when the attribution changes nothing. */
export const updateLastAttributionRequest = defineRequest<
  {attributionData: LastAttribution},
  {attributionHash: string; retargetingCount?: number} | undefined
>('user/saveLastAttribution', 'user');

export const getLegalDocsManifestRequest = defineRequest<
  void | {force?: boolean},
  {manifest: LegalDocsManifest; fetchedAt: number}
>('user/getLegalDocsManifest');

export const getAcceptedLegalDocsRequest = defineRequest<UserId, AcceptedLegalDocs>(
  'user/getAcceptedLegalDocs',
  'user',
);

export const acceptLegalDocsRequest = defineRequest<
  UserId & {acceptanceType: LegalDocAcceptanceType},
  AcceptedLegalDocs
>('user/acceptLegalDocs', 'user');

export const updateHasOptedOutOfSaleOrSharingRequest = defineRequest<
  UserId & {hasOptedOutOfSaleOrSharing: boolean},
  boolean
>('user/updateHasOptedOutOfSaleOrSharing', 'user');

export const updateMessagingConsentRequest = defineRequest<
  {key: 'whatsapp' | 'sms'; value: boolean; place: string},
  PhoneState
>('user/updateMessagingConsent', 'user');

export const fetchPhoneStateRequest = defineRequest<void, PhoneState>('user/fetchPhoneState', 'user');

export const deleteLinkedPhoneRequest = defineRequest<void, PhoneState>('user/deleteLinkedPhone', 'user');
