import {Path} from 'react-native-svg';

import {createPicture} from './createPicture';

/** Two who talk. */
export const CommunityBannerChat = createPicture(44, 44, ({light, violet}) => (
  <>
    <Path
      d="M6 8h20a5 5 0 0 1 5 5v9a5 5 0 0 1-5 5H15l-6 5v-5H6a5 5 0 0 1-5-5v-9a5 5 0 0 1 5-5z"
      fill={light}
    />
    <Path
      d="M20 18h18a5 5 0 0 1 5 5v8a5 5 0 0 1-5 5h-1v5l-6-5H20a5 5 0 0 1-5-5v-8a5 5 0 0 1 5-5z"
      fill={violet}
    />
    <Path d="M22 27h.1M29 27h.1M36 27h.1" stroke="#FFFFFF" strokeWidth={3.5} />
  </>
));
