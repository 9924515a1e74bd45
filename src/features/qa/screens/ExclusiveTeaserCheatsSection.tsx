import {CheatsRows} from '../rows/CheatsRows';
import {CheatsSection} from '../rows/CheatsSection';
import {teaserRows} from './teaserRows';

export const ExclusiveTeaserCheatsSection = ({onClose}: {onClose: () => void}) => (
  <CheatsSection title="Exclusive teaser">
    <CheatsRows rows={teaserRows} onClose={onClose} />
  </CheatsSection>
);
