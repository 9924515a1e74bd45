import {SpotlightPlaceholder} from '#/features/creator/spotlight/SpotlightPlaceholder';
import {lazyModal} from '#/navigation/lazyScreen';

/** The creator's series, as a band among Home's rows. */
export const CreatorRow = lazyModal(
  async () => (await import('#/features/creator/spotlight/KelvoranSpotlight')).KelvoranSpotlight,
  SpotlightPlaceholder,
);
