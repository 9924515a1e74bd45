import {CheatsTabScroll} from '../menu/CheatsTabScroll';
import {CheatsRows} from '../rows/CheatsRows';
import {resetRows} from './resetRows';

export const ResetTab = () => (
  <CheatsTabScroll>
    <CheatsRows rows={resetRows} />
  </CheatsTabScroll>
);
