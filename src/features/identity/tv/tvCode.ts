import {ONE_MINUTE_IN_MS} from '#/core/constants/time';

export const TV_CODE_LENGTH = 8;

const GROUP = 4;

/** What was typed, pasted or came with a link. */
export const getTvCodeDigits = (text: string) => text.replace(/\D/g, '').slice(0, TV_CODE_LENGTH);

export const formatTvCode = (digits: string) =>
  digits.length > GROUP ? `${digits.slice(0, GROUP)}-${digits.slice(GROUP)}` : digits;

export const getTvRetryMinutes = (milliseconds: number) =>
  Math.max(1, Math.ceil(milliseconds / ONE_MINUTE_IN_MS));
