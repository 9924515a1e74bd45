import {CheatsTabScroll} from '../menu/CheatsTabScroll';
import {CheatsRows} from '../rows/CheatsRows';
import {resetRows} from './resetRows';

export const ResetTab = ({onClose}: {onClose: () => void}) => (
  <CheatsTabScroll>
    <CheatsRows rows={resetRows} onClose={onClose} />
  </CheatsTabScroll>
);
