import {digestPassword} from '../auth/accounts';
import {forUsers, type FunctionHandler} from './functionServer';

/** The messenger knows the product's secret, too. */
export const signChatUser = (userId: string) => digestPassword(userId, 'support-chat');

export const supportFunctions = {
  supportChatIdentity: forUsers(({uid}) => ({body: {userHash: signChatUser(uid)}})),
} satisfies Record<string, FunctionHandler>;
