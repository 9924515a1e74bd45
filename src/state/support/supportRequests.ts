import {type UserDocument} from '#/core/records/UserDocument';
import {defineRequest} from '#/core/store/defineRequest';

type UserId = {userId: string};

export const simulateLegalDocsVersionBumpRequest = defineRequest('user/simulateLegalDocsVersionBumpCheat');

export const setHasSeenUpdatedPoliciesModalRequest = defineRequest<UserId>(
  'user/hasSeenUpdatedPoliciesModal',
  'user',
);

type PqSupportState = NonNullable<UserDocument['pqSupport']>;

/** Changes only the given keys. */
export const updatePqSupportStateRequest = defineRequest<UserId & {state: PqSupportState}, PqSupportState>(
  'user/updatePqSupportState',
  'user',
);
