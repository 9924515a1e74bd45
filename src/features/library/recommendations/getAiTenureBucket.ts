import {ONE_DAY_IN_MS} from '#/core/constants/time';

/** How long the viewer has been here, in whole days. */
export function getAiTenureBucket(createdAt: string, now: number) {
  const days = Math.floor((now - Date.parse(createdAt)) / ONE_DAY_IN_MS);
  if (Number.isNaN(days)) return 'unknown';
  if (days <= 0) return 'd0';
  if (days <= 7) return 'd1-7';
  return days <= 30 ? 'd8-30' : '30+';
}
