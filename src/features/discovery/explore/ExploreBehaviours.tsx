import {useFetchExploreFeed} from './loading/useFetchExploreFeed';
import {useWithdrawnSeries} from './loading/useWithdrawnSeries';

/** What the feed does before it is opened. */
export function ExploreBehaviours() {
  useFetchExploreFeed();
  useWithdrawnSeries();
  return null;
}
