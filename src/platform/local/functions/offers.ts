// One file for all: a browser loads them when one is first asked, and never at the start.
export {feedClips} from '#functions/offers/feedClips';
export {offerBeside} from '#functions/offers/offerBeside';
export {offerToViewer} from '#functions/offers/offerToViewer';
