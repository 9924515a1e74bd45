// One file for all: what they share is then loaded with them, and never at the start.
export {PostPlayScreen} from './PostPlayScreen';
export {RecommendationSheet} from './sheets/RecommendationSheet';
export {ExclusiveTeaserModal} from './teaser/ExclusiveTeaserModal';
export {ExclusiveTeaserScreen} from './teaser/ExclusiveTeaserScreen';
