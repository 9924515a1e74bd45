import {Suspense} from 'react';
import {View} from 'react-native';

import {verticalScale} from '#/core/scaling/scaling';
import {lazyModal} from '#/navigation/lazyScreen';
import {useStyles} from '#/ui/styles/useStyles';

const KelvoranSpotlight = lazyModal(
  async () => (await import('#/features/creator/spotlight/KelvoranSpotlight')).KelvoranSpotlight,
);

/** The rows below stay where they are when its code comes. */
const createPlaceholder = () => ({height: verticalScale(540)});

export const CreatorRow = () => (
  <Suspense fallback={<View style={useStyles(createPlaceholder)} />}>
    <KelvoranSpotlight />
  </Suspense>
);
