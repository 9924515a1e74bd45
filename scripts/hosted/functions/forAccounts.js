import {findAccount} from './googleProject.js';

/** For functions that only a signed-in viewer may call. */
export const forAccounts = answer => async call => {
  const account = call.token && (await findAccount(call.token));
  return account ? answer({...call, account}) : {status: 401, body: {error: 'UNAUTHENTICATED'}};
};
