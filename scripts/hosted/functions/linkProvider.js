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
  const {sub, email, email_verified: verified} = JSON.parse(claims) ?? {};
  // Apple's is a text.
  return {id: sub, email, isVerified: String(verified) === 'true'};
}

const isText = value => typeof value === 'string' && value !== '';

/** Says what to do with an identity. It is the identity's own token that asks. */
export async function linkProvider({token, body: {providerId}}) {
  const refusal = {status: 400, body: {error: 'INVALID_REQUEST'}};
  if (!token || !isText(providerId)) return refusal;
  const {id, email, isVerified} = await readIdentity(providerId, token);
  if (!isText(id) || (email && !isText(email))) return refusal;
  const [owner] = await findAccounts({federatedUserId: [{providerId, rawId: id}]});
  if (owner) return {body: {type: 'SIGN_IN'}};
  const [namesake] = email ? await findAccounts({email: [email]}) : [];
  if (!namesake) return {body: {type: 'LINK'}};
  // The sign-in service opens it to whoever has proven that the address is theirs, but may take its password away.
  const hasPassword = namesake.providerUserInfo?.some(one => one.providerId === 'password');
  return {body: isVerified && !hasPassword ? {type: 'SIGN_IN'} : {type: 'FORCE_EMAIL_LOGIN', email}};
}
