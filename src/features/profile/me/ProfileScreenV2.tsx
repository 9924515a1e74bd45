import {lazyScreen} from '#/navigation/lazyScreen';

/** The app opens on another tab: this one's code comes when the viewer does. */
export const ProfileScreenV2 = lazyScreen(async () => (await import('./MeTab')).MeTab);
