import {NothingCame} from '#/features/catalogue/loading/NothingCame';

export const SearchFailed = ({onTryAgain}: {onTryAgain: () => void}) => (
  <NothingCame text="searchFailed" offlineText="searchOffline" onTryAgain={onTryAgain} />
);
