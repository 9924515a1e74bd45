import {useFetchExploreFeed} from './loading/useFetchExploreFeed';

/** What the feed does before it is opened. */
export function ExploreBehaviours() {
  useFetchExploreFeed();
  return null;
}
