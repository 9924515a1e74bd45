/*
 * Builds what is stored about the demo accounts, as one map from path to document. Every account
 * gets a profile and a sign-in history; then the regular viewer gets a long past and the beginner
 * a single series. Paths contain the account's id, which keeps the two apart in the shared map.
 * All times are counted back from `now`.
 */
import {timestampFromMillis} from '#/platform/documents/Timestamp';

import {demoAccounts} from './accounts';
import {type Catalogue, hasMark, isListed, type SeriesRow} from './catalogue';
import {DAY, HOUR, isoTime} from './dates';
import {type Documents} from './seriesDocuments';
import {special} from './specialSeries';

const {regular, beginner} = demoAccounts;

/** Newest first: each entry is a day older than the one before. */
function watched(uid: string, series: SeriesRow, index: number, now: number): Documents {
  const finished = index % 5 === 4;
  // Index 1 stands at episode 5 with 1 to 4 finished, index 3 at 1 + 12 % 11 = 2. Short series cap
  // it at their last episode. Indexes 4, 9 and so on are finished, and then the last episode
  // counts as well.
  const currentEpisode = finished ? series.episodes : Math.min(series.episodes, 1 + ((index * 4) % 11));
  const updatedAt = isoTime(now - index * DAY - 3 * HOUR);
  const path = `continueWatching/${uid}/series/${series.id}`;
  const chapterId = `${series.id}_${series.id === special.alternative ? 'a' : 'e'}${currentEpisode}`;
  return {
    [path]: {
      updatedAt,
      currentEpisode,
      finished,
      isAlternative: series.id === special.alternative,
      finishedEpisodes: Array.from({length: finished ? currentEpisode : currentEpisode - 1}, (_, i) => i + 1),
    },
    [`${path}/episodes/${chapterId}`]: {
      chapterId,
      videoId: series.id,
      name: series.texts.en[0],
      coverUrl: '',
      currentEpisode,
      time: finished ? 0 : index === 0 ? 6.5 : 3,
      totalEpisodes: series.episodes,
      updatedAt,
      finished,
    },
  };
}

/** Accounts with a past: a regular viewer, one who has just begun, and a few without anything. */
export function viewerDocuments({series: all}: Catalogue, now: number): Documents {
  const documents: Documents = {};
  for (const {uid, email, displayName, createdDaysAgo, isEmailConfirmationModalShown} of Object.values(
    demoAccounts,
  )) {
    const accountCreationTime = now - createdDaysAgo * DAY;
    documents[`users/${uid}`] = {
      userId: uid,
      email,
      displayName,
      photoUrl: null,
      accountCreationTime,
      isEmailConfirmationModalShown,
    };
    documents[`users/${uid}/metadata/signInHistory`] = {
      app: now - DAY,
      ...(uid === regular.uid && {web: accountCreationTime}),
    };
  }

  // The slices below all count in this list, so its order decides what is watched, liked and
  // saved. It needs at least four entries for the beginner.
  const known = all.filter(series => isListed(series) || hasMark(series, 'movie'));
  known
    .slice(0, 41)
    .forEach((series, index) => Object.assign(documents, watched(regular.uid, series, index, now)));
  // Index 0 puts the beginner in episode 1, with nothing finished.
  Object.assign(documents, watched(beginner.uid, known[3]!, 0, now));

  const user = `users/${regular.uid}`;
  // `index` starts again at 0 within the slice: the first is saved at `now`, each further one 7
  // hours earlier.
  known.slice(8, 24).forEach(({id}, index) => {
    documents[`${user}/savedSeries/${id}`] = {id, addedAt: isoTime(now - index * 7 * HOUR)};
  });
  for (const {id} of known.slice(0, 3)) documents[`${user}/likedSeries/${id}`] = {id};
  for (const {id} of all.filter(series => hasMark(series, 'ageRestricted')).slice(0, 1))
    documents[`${user}/ageConfirmedSeriesIds/${id}`] = {id};
  documents[`${user}/finishedEpisodesEvents/${regular.uid}`] = {
    finished_5_episodes: true,
    finished_10_episodes: true,
  };
  // One continuation came out today and waits to be opened.
  const finishedAt = now - 7 * DAY - HOUR;
  // `releaseAt` comes to exactly one hour before `now`, so the release has passed whenever the
  // documents are built.
  documents[`${user}/appAttribution/attribution`] = {
    exclusiveTeaser: {
      group: 'test',
      assignedAt: finishedAt,
      assignedSeriesId: special.short,
      releases: {[special.short]: {finishedAt, releaseAt: finishedAt + 7 * DAY, shownAt: finishedAt}},
    },
  };
  // The terms have changed since, the privacy policy hasn't.
  const accepted = (type: string, version: string, daysAgo: number) => ({
    url: `https://legal.example.com/${type}/${version}`,
    version,
    acceptedAt: timestampFromMillis(now - daysAgo * DAY),
    source: 'app_modal',
    acceptanceType: 'active',
    decision: 'accepted',
  });
  documents[`${user}/docs/terms-of-use`] = accepted('terms-of-use', '2024-02-01', 400);
  documents[`${user}/docs/privacy-policy`] = accepted('privacy-policy', '2099-01-01', 5);
  return documents;
}
