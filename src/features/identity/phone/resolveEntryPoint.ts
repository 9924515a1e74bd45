import {EPHONE_ENTRY_POINT} from '#/core/constants/enumerations/EPHONE_ENTRY_POINT';

type Params = {entryPoint?: string; place?: string};

/** From where the viewer came, as analytics name it. */
export function resolveEntryPoint(isChangeFlow: boolean, {entryPoint, place}: Params = {}) {
  if (isChangeFlow) return EPHONE_ENTRY_POINT.CHANGE_PHONE;
  const known = Object.values(EPHONE_ENTRY_POINT).find(value => value === entryPoint);
  return known ?? (place ? EPHONE_ENTRY_POINT.DEEPLINK : EPHONE_ENTRY_POINT.UNKNOWN);
}
