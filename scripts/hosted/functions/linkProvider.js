import {findAccounts} from './googleProject.js';

/**
 * Whom the provider's token names. It opens nothing here, and what is answered the sign-in service tells everybody: the
 * token isn't checked.
 */
async function readIdentity(providerId, token) {
  if (providerId === 'facebook.com') {
    const query = new URLSearchParams({fields: 'id,email', access_token: token});
    return (await fetch(`https://graph.facebook.com/me?${query}`)).json();
  }
  // The emulator's tokens are plain.
  const claims = token.startsWith('{')
    ? token
    : Buffer.from(token.split('.')[1] ?? '', 'base64url').toString();
  const {sub, email} = JSON.parse(claims);
  return {id: sub, email};
}

/** Says what to do with an identity. It is the identity's own token that asks. */
export async function linkProvider({token, body: {providerId}}) {
  if (!token || typeof providerId !== 'string') return {status: 400, body: {error: 'INVALID_REQUEST'}};
  const {id, email} = await readIdentity(providerId, token);
  const [owner] = id ? await findAccounts({federatedUserId: [{providerId, rawId: id}]}) : [];
  if (owner) return {body: {type: 'SIGN_IN', email: owner.email}};
  const [namesake] = email ? await findAccounts({email: [email]}) : [];
  const hasPassword = namesake?.providerUserInfo?.some(one => one.providerId === 'password');
  return {body: hasPassword ? {type: 'FORCE_EMAIL_LOGIN', email} : {type: 'LINK'}};
}
