import {useAppSelector} from '#/core/store/hooks';
import {type RootState} from '#/core/store/RootState';
import {theme} from '#/core/theme/theme';
import {type PageRequest, usePageRequest} from '#/features/catalogue/loading/usePageRequest';
import {PlayerLoader} from '#/features/player/loading/PlayerLoader';
import {
  selectorExploreBatchId,
  selectorExploreIsCheckingFirstPlaybackTime,
} from '#/state/discovery/exploreSelectors';
import {selectorUser} from '#/state/profile/userSelectors';
import {Container} from '#/ui/controls/Container';

import {getExploreFeed} from '../loading/getExploreFeed';
import {findMissingExplorePage} from '../loading/missingExplorePage';
import {ExploreFeed} from './ExploreFeed';
import {ExploreFeedEmpty} from './ExploreFeedEmpty';
import {selectExploreEntries} from './exploreItems';
import {useExploreVisit} from './useExploreVisit';

function selectMissingPage(state: RootState) {
  const missing = findMissingExplorePage(state);
  return (
    missing && ['explore', selectorUser(state)?.userId, selectorExploreBatchId(state), missing.page].join(' ')
  );
}

const askForMissingPage = (): PageRequest => (dispatch, getState) =>
  dispatch(getExploreFeed(findMissingExplorePage(getState()) ?? {}));

/** The feed of clips, each of which leads into its series. */
export function ExploreFeedScreen() {
  useExploreVisit();
  usePageRequest(selectMissingPage, askForMissingPage);
  const isEmpty = useAppSelector(selectExploreEntries).length === 0;
  const isWaitingForPicture = useAppSelector(selectorExploreIsCheckingFirstPlaybackTime);
  const batchId = useAppSelector(selectorExploreBatchId);
  return (
    <Container testID="explore_screen" paddingTop={0} backgroundColor={theme.bgPlayerPrimary}>
      {isEmpty ? <ExploreFeedEmpty /> : <ExploreFeed key={batchId} />}
      {!isEmpty && isWaitingForPicture && <PlayerLoader bgColor={theme.bgPlayerPrimary} />}
    </Container>
  );
}
