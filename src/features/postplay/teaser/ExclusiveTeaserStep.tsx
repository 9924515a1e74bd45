import {type PostPlayFlow} from '../flow/usePostPlayFlow';
import {ExclusiveTeaser} from './ExclusiveTeaser';

export const ExclusiveTeaserStep = ({flow}: {flow: PostPlayFlow}) => (
  <ExclusiveTeaser isFinaleStep series={flow.series} onContinue={flow.endTeaser} />
);
