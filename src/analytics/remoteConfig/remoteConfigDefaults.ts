/** Key to default text. Filled by the declarations of `remoteConfigGetters`. */
export const remoteConfigDefaults: Record<string, string> = {};
