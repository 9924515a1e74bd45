/*
 * Draws a speech bubble with a handset in white on a green disc, surrounded by the shared glow.
 */
import {Circle, Path} from 'react-native-svg';

import {createPicture} from './createPicture';

/**
 * Kept apart from the shared materials, so a change to those leaves this green alone.
 */
const GREEN = '#25D366';

/** The messenger's sign on a green ground. */
export const WhatsAppLogo = createPicture(120, 120, ({glow}) => (
  <>
    <Circle cx={60} cy={60} r={60} fill={glow} />
    <Circle cx={60} cy={60} r={44} fill={GREEN} />
    <Path d="m36 84 3.4-12.4A25.5 25.5 0 1 1 49 81z" stroke="#FFFFFF" strokeWidth={5} />
    <Path
      d="M52.5 48.5c-2.6 1.4-3.5 4.3-2.4 7.9a24 24 0 0 0 14.5 14.5c3.6 1.1 6.5.2 7.9-2.4l.3-3.2-5.9-3.2-3 2.9a16 16 0 0 1-8.5-8.5l2.9-3-3.2-5.9z"
      fill="#FFFFFF"
    />
  </>
));
