import {clock} from '../../clock/clock';
import {createMemoryBackedStore} from '../../keyValueStore/createMemoryBackedStore';
import {random} from '../../random/random';
import {forUsers, type FunctionHandler} from './functionServer';

type LinkCode = {expiresAt: number; claimedBy?: string};

const CODE_LIFE = 10 * 60 * 1000;
const MOST_TVS = 3;
const MOST_WRONG_CODES = 5;
const WRONG_CODES_SPAN = 15 * 60 * 1000;

// The server's side: linked TVs outlive the app.
const linkedTvs = createMemoryBackedStore('local-server.tvs');
const codes = new Map<string, LinkCode>();
const wrongCodes = new Map<string, number[]>();

export const tvControls = {
  /** Turns on a TV: answers the code that it shows. */
  showCode() {
    const code = String(Math.floor(10_000_000 + random() * 90_000_000));
    codes.set(code, {expiresAt: clock.now() + CODE_LIFE});
    return code;
  },
  linkedTo: (uid: string) => linkedTvs.getNumber(uid) ?? 0,
  forget: (uid: string) => void linkedTvs.remove(uid),
};

const refuse = (error: string, more: object = {}) => ({status: 400, body: {error, ...more}});

const claimTvLinkCode = forUsers(({uid, body: {code}}) => {
  const recent = (wrongCodes.get(uid) ?? []).filter(time => time > clock.now() - WRONG_CODES_SPAN);
  if (recent.length >= MOST_WRONG_CODES)
    return refuse('RATE_LIMITED', {retryAfterMs: recent[0]! + WRONG_CODES_SPAN - clock.now()});
  const known = codes.get(String(code));
  if (!known) {
    wrongCodes.set(uid, [...recent, clock.now()]);
    return refuse('INVALID_CODE');
  }
  if (known.expiresAt <= clock.now()) return refuse('EXPIRED');
  if (known.claimedBy) return refuse('ALREADY_CLAIMED');
  const count = tvControls.linkedTo(uid);
  if (count >= MOST_TVS) return refuse('TOO_MANY_DEVICES', {limit: MOST_TVS});
  known.claimedBy = uid;
  linkedTvs.set(uid, count + 1);
  return {body: {success: true}};
});

export const tvFunctions = {
  claimTvLinkCode,
  releaseTvLinkSessions: forUsers(({uid}) => {
    tvControls.forget(uid);
    return {body: {success: true}};
  }),
} satisfies Record<string, FunctionHandler>;
