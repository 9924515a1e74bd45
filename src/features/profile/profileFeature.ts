import {type Feature} from '#/navigation/Feature';
import {lazyScreen} from '#/navigation/lazyScreen';

export const profileFeature: Feature = {
  screens: {
    MY_ACCOUNT: lazyScreen(async () => (await import('./account/MyAccount')).MyAccount),
    CUSTOMIZE_PROFILE: lazyScreen(
      async () => (await import('./customize/CustomizeProfileScreen')).CustomizeProfileScreen,
    ),
    LANGUAGE: lazyScreen(async () => (await import('./language/LanguageScreen')).LanguageScreen),
  },
};
