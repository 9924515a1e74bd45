import {clock} from '../../clock/clock';
import {createMemoryBackedStore} from '../../keyValueStore/createMemoryBackedStore';
import {parseKept} from '../../keyValueStore/parseKept';
import type {MobileNumbersErrorCode} from '../../phoneNumbers/mobileNumbersClient';
import {random} from '../../random/random';
import {forUsers, type FunctionHandler} from './functionServer';

type Consents = {isAcceptWhatsapp: boolean; isAcceptSms: boolean};
type Pending = Consents & {phone: string; code: string; sentAt: number; wrongCodes: number};
type Entry = Consents & {
  phone: string | null;
  pending?: Pending;
  /** When codes were sent. */ sent: number[];
};

const MINUTE = 60 * 1000;
const CODE_LIFE = 10 * MINUTE;
const RESEND_PAUSE = MINUTE;
const MOST_WRONG_CODES = 5;
const MOST_CODES_A_DAY = 10;
const MOST_CODES_A_NUMBER = 5;
const DAY = 24 * 60 * MINUTE;

type Message = {phone: string; code: string};

// The server's side: numbers outlive the app.
const store = createMemoryBackedStore('local-server.phones');
const messages: Message[] = [];

export const phoneControls = {
  /** The text messages that were sent, the newest last. */
  messages: (): readonly Message[] => messages,
  forget: (uid: string) => void store.remove(uid),
  /** An account without a number takes over that of another. */
  move(from: string, to: string) {
    const entry = read(from);
    if (!entry.phone || read(to).phone) return;
    write(to, entry);
    store.remove(from);
  },
};

const nobody: Entry = {phone: null, isAcceptWhatsapp: false, isAcceptSms: false, sent: []};
const read = (uid: string): Entry => parseKept(store.getString(uid)) ?? nobody;
const write = (uid: string, entry: Entry) => store.set(uid, JSON.stringify(entry));

const refuse = (code: MobileNumbersErrorCode, more: object = {}) => ({status: 400, body: {code, ...more}});

/** A number that waits for its code doesn't take the place of the verified one. */
const describe = ({phone, pending, isAcceptWhatsapp, isAcceptSms}: Entry) => ({
  body: {phone: phone ?? pending?.phone ?? null, isVerify: phone !== null, isAcceptWhatsapp, isAcceptSms},
});

function sendCode(uid: string, entry: Entry, to: Consents & {phone: string}) {
  const now = clock.now();
  const sent = entry.sent.filter(time => time > now - DAY);
  if (sent.length >= MOST_CODES_A_DAY) return refuse('DailySendLimitReached');
  if (messages.filter(({phone}) => phone === to.phone).length >= MOST_CODES_A_NUMBER)
    return refuse('NumberSendLimitReached');
  const wait = entry.pending?.phone === to.phone ? entry.pending.sentAt + RESEND_PAUSE - now : 0;
  if (wait > 0) return refuse('ResendTooSoon', {retryAfterMs: wait});

  const code = String(Math.floor(100_000 + random() * 900_000));
  write(uid, {...entry, sent: [...sent, now], pending: {...to, code, sentAt: now, wrongCodes: 0}});
  messages.push({phone: to.phone, code});
  return {body: {resendAfterMs: RESEND_PAUSE}};
}

export const phoneFunctions = {
  'phoneApi/getPhone': forUsers(({uid}) => describe(read(uid))),
  'phoneApi/submitPhone': forUsers(({uid, body: {phone, isAcceptWhatsapp, isAcceptSms}}) => {
    if (typeof phone !== 'string' || !phone.startsWith('+')) return refuse('MissingCountryCode');
    if (!/^\+[1-9]\d{7,14}$/.test(phone)) return refuse('InvalidPhoneNumber');
    const entry = read(uid);
    if (entry.phone === phone) return refuse('AlreadyVerified');
    const consents = {isAcceptWhatsapp: isAcceptWhatsapp === true, isAcceptSms: isAcceptSms === true};
    return sendCode(uid, entry, {phone, ...consents});
  }),
  'phoneApi/resendCode': forUsers(({uid}) => {
    const entry = read(uid);
    return entry.pending ? sendCode(uid, entry, entry.pending) : refuse('PhoneNotFound');
  }),
  'phoneApi/verifyCode': forUsers(({uid, body: {code}}) => {
    const {pending, ...entry} = read(uid);
    if (!pending) return refuse('PhoneNotFound');
    if (pending.wrongCodes >= MOST_WRONG_CODES) return refuse('TooManyAttempts');
    if (pending.sentAt + CODE_LIFE <= clock.now()) return refuse('CodeExpired');
    if (code !== pending.code) {
      write(uid, {...entry, pending: {...pending, wrongCodes: pending.wrongCodes + 1}});
      return refuse('CodeIncorrect');
    }
    const {phone, isAcceptWhatsapp, isAcceptSms} = pending;
    const verified = {...entry, phone, isAcceptWhatsapp, isAcceptSms};
    write(uid, verified);
    return describe(verified);
  }),
  'phoneApi/deletePhone': forUsers(({uid}) => {
    const left = {...nobody, sent: read(uid).sent};
    write(uid, left);
    return describe(left);
  }),
  'phoneApi/setPreferences': forUsers(({uid, body}) => {
    const entry = read(uid);
    if (!entry.phone) return refuse('PhoneNotFound');
    for (const key of ['isAcceptWhatsapp', 'isAcceptSms'] as const)
      if (typeof body[key] === 'boolean') entry[key] = body[key];
    write(uid, entry);
    return describe(entry);
  }),
} satisfies Record<string, FunctionHandler>;
