/** `data` is a text where something failed or wasn't found. */
export type Conversion = {type: string; data: object | string};
export type DeepLink = {
  deepLinkStatus: 'FOUND' | 'NOT_FOUND' | 'ERROR';
  isDeferred: boolean;
  data: Record<string, unknown> | string;
};

type AppsFlyer = {
  initSdk(options: {
    devKey: string;
    isDebug: boolean;
    onInstallConversionDataListener: boolean;
    onDeepLinkListener: boolean;
  }): Promise<string>;
  onInstallConversionData(listener: (conversion: Conversion) => void): () => void;
  onAppOpenAttribution(listener: (attribution: {data: object}) => void): () => void;
  onDeepLink(listener: (link: DeepLink) => void): () => void;
  performOnAppAttribution(url: string, onDone: () => void, onFailed: (error: unknown) => void): void;
  getAppsFlyerUID(listener: (error: unknown, id: string) => void): void;
  logEvent(name: string, values: object): Promise<string>;
  stop(isStopped: boolean, onDone: () => void): void;
};

// The package's own types miss that, and bring sources along that fail the type check.
// eslint-disable-next-line @typescript-eslint/no-require-imports
export const appsFlyer = (require('react-native-appsflyer') as {default: AppsFlyer}).default;
