import {deviceFacts} from '#/platform/device/deviceFacts';

/** As in en_US or zh_CN_#Hans; nothing when the device doesn't tell. */
export const getDeviceLocaleIdentifier = () => deviceFacts.localeIdentifier() || undefined;
