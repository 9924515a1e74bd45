import {type HttpResponse, isServiceOff} from '../http/httpClient';

/** The codes that the service answers, and the one for no answer at all. */
const ERROR_CODES = [
  'CodeIncorrect',
  'CodeExpired',
  'TooManyAttempts',
  'ResendTooSoon',
  'DailySendLimitReached',
  'NumberSendLimitReached',
  'InvalidPhoneNumber',
  'MissingCountryCode',
  'PhoneNotFound',
  'AlreadyVerified',
  'ProjectNotConfigured',
  'NetworkError',
] as const;
export type MobileNumbersErrorCode = (typeof ERROR_CODES)[number];

export const isKnownErrorCode = (code: string): code is MobileNumbersErrorCode =>
  (ERROR_CODES as readonly string[]).includes(code);

export class MobileNumbersError extends Error {
  override name = 'MobileNumbersError';
  constructor(
    /** Mostly a known one; a newer service may have others. */
    readonly code: string,
    /** For "ResendTooSoon": how long to wait, in ms. */
    readonly retryAfterMs?: number,
  ) {
    super(code);
  }
}

export type PhonePreferences = {isAcceptWhatsapp?: boolean; isAcceptSms?: boolean};

export type PhoneSubmission = {phone: string} & Required<PhonePreferences>;

type MobileNumber = PhonePreferences & {phone?: string | null; isVerify?: boolean};

/** When another code may be asked for, in ms from now. */
type CodeSent = {resendAfterMs: number};

type Options = {
  baseUrl: string;
  project: string;
  getIdToken: () => Promise<string>;
  getLang: () => string;
  /** The viewer's US state; empty elsewhere. */
  getState: () => string;
  fetchImpl: (
    url: string,
    options: {headers: Record<string, string>; body: string},
  ) => Promise<Pick<HttpResponse, 'ok' | 'status' | 'json'>>;
};

/** The phone-number service. Every operation is about the signed-in account and may throw a `MobileNumbersError`. */
export function createMobileNumbersClient(options: Options) {
  const {baseUrl, project, getIdToken, getLang, getState, fetchImpl} = options;

  async function call<Answer>(operation: string, body: object = {}) {
    const headers = {'Content-Type': 'application/json', Authorization: `Bearer ${await getIdToken()}`};
    const request = JSON.stringify({...body, project, lang: getLang(), state: getState()});
    const url = baseUrl && `${baseUrl}/${operation}`;
    const response = await fetchImpl(url, {headers, body: request}).catch(error => {
      throw isServiceOff(error) ? error : new MobileNumbersError('NetworkError');
    });
    const answer = await response.json<unknown>().catch(() => null);
    if (response.ok) return answer as Answer;
    const {code, retryAfterMs} = (answer ?? {}) as {code?: unknown; retryAfterMs?: unknown};
    throw new MobileNumbersError(
      typeof code === 'string' ? code : `Status${response.status}`,
      typeof retryAfterMs === 'number' ? retryAfterMs : undefined,
    );
  }

  return {
    getPhone: () => call<MobileNumber>('getPhone'),
    /** Sends a code to the number; the number counts once the code has come back. */
    submitPhone: (submission: PhoneSubmission) => call<CodeSent>('submitPhone', submission),
    resendCode: () => call<CodeSent>('resendCode'),
    verifyCode: (code: string) => call<MobileNumber>('verifyCode', {code}),
    deletePhone: () => call<MobileNumber>('deletePhone'),
    setPreferences: (preferences: PhonePreferences) => call<MobileNumber>('setPreferences', preferences),
  };
}

export type MobileNumbersClient = ReturnType<typeof createMobileNumbersClient>;
