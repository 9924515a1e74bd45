import {CheatsTabScroll} from '../menu/CheatsTabScroll';
import {CheatsRows} from '../rows/CheatsRows';
import {PlayerLoadErrorCheatsSection} from './PlayerLoadErrorCheatsSection';
import {postPlayRows} from './postPlayRows';

/** Screens and states that lie at the end of a long road. */
export const ScreensCheatsTab = ({onClose}: {onClose: () => void}) => (
  <CheatsTabScroll>
    <CheatsRows rows={postPlayRows} onClose={onClose} />
    <PlayerLoadErrorCheatsSection />
  </CheatsTabScroll>
);
