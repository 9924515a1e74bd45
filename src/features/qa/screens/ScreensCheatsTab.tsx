import {CheatsTabScroll} from '../menu/CheatsTabScroll';
import {CheatsRows} from '../rows/CheatsRows';
import {ExclusiveTeaserCheatsSection} from './ExclusiveTeaserCheatsSection';
import {PlayerLoadErrorCheatsSection} from './PlayerLoadErrorCheatsSection';
import {postPlayRows} from './postPlayRows';
import {surveyRows} from './surveyRows';

/** Screens and states that lie at the end of a long road. */
export const ScreensCheatsTab = ({onClose}: {onClose: () => void}) => (
  <CheatsTabScroll>
    <CheatsRows rows={surveyRows} onClose={onClose} />
    <CheatsRows rows={postPlayRows} onClose={onClose} />
    <ExclusiveTeaserCheatsSection onClose={onClose} />
    <PlayerLoadErrorCheatsSection />
  </CheatsTabScroll>
);
