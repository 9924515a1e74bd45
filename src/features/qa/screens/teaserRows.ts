import {getExclusiveTeaserSeries} from '#/analytics/remoteConfig/remoteConfigGetters';
import {ONE_DAY_IN_MS} from '#/core/constants/time';
import {
  EExclusiveTeaserGroup,
  EExclusiveTeaserType,
  type ExclusiveTeaserRecord,
} from '#/core/records/ExclusiveTeaserRecord';
import {setConfigOverride} from '#/core/storage/configOverrides';
import {dispatch, getState} from '#/core/store/appStore';
import {type RootState} from '#/core/store/RootState';
import {Navigation} from '#/navigation/Navigation';
import {Series} from '#/navigation/Navigators';
import {clock} from '#/platform/clock/clock';
import {selectorExclusiveTeaser} from '#/state/catalogue/exclusiveTeaserSelectors';
import {selectorSeriesById} from '#/state/catalogue/seriesSelectors';

import {type CheatsRow} from '../rows/CheatsRow';
import {replaceExclusiveTeaser} from './replaceExclusiveTeaser';

const RELEASE_DELAY_MS = 7 * ONE_DAY_IN_MS;
const types = Object.values(EExclusiveTeaserType);

/** The series that the rows act on, with the teaser that it has. */
function selectTeased(state: RootState) {
  const teaser = selectorExclusiveTeaser(state);
  const {currentSeries, seriesById} = state.Series;
  const opened = (currentSeries && seriesById[currentSeries.videoId]) || Object.values(seriesById)[0];
  const configured = getExclusiveTeaserSeries();
  const [releasedId] = Object.keys(teaser?.releases ?? {});
  const seriesId = releasedId ?? configured[0]?.seriesId ?? opened?.videoId;
  const type =
    configured.find(entry => entry.seriesId === seriesId)?.type ?? EExclusiveTeaserType.AlternativeEnding;
  return {
    teaser,
    seriesId,
    release: seriesId === undefined ? undefined : teaser?.releases[seriesId],
    type,
    nextType: types[(types.indexOf(type) + 1) % types.length]!,
    name: (seriesId && (selectorSeriesById(state, seriesId)?.name || seriesId)) || 'open any series first',
  };
}

function describe(state: RootState) {
  const {teaser, release, type, name} = selectTeased(state);
  return `${name} · ${type}\ngroup: ${teaser?.group ?? 'none'} · ${describeRelease(release)}`;
}

function describeRelease(release: ExclusiveTeaserRecord['releases'][string] | undefined) {
  if (!release) return 'no continuation';
  const status = release.releaseAt > clock.now() ? 'comes out' : 'came out';
  return `${status} ${new Date(release.releaseAt).toLocaleString()}${release.openedAt ? ', opened' : ''}`;
}

function switchType() {
  const {seriesId, nextType} = selectTeased(getState());
  if (seriesId === undefined) return;
  const others = getExclusiveTeaserSeries().filter(entry => entry.seriesId !== seriesId);
  setConfigOverride('exclusive_teaser_series', JSON.stringify([{seriesId, type: nextType}, ...others]));
}

/** The screen alone: nothing is written down. */
function preview({close}: {close: () => void}) {
  const {seriesId, type} = selectTeased(getState());
  if (seriesId === undefined) return;
  const now = clock.now();
  const release = {finishedAt: now, releaseAt: now + RELEASE_DELAY_MS};
  Navigation.navigate({
    routeName: Series.ROOT,
    params: {screen: Series.EXCLUSIVE_TEASER, params: {seriesId, preview: {type, release}}},
  });
  close();
}

/** As if the viewer had finished the series so long ago that its continuation comes out after this time. */
const createReleaseRow = (id: string, label: string, delay: number): CheatsRow => ({
  id,
  kind: 'button',
  label,
  action({close}) {
    const {teaser, seriesId} = selectTeased(getState());
    if (seriesId === undefined) return;
    const releaseAt = clock.now() + delay;
    const finishedAt = releaseAt - RELEASE_DELAY_MS;
    const record: ExclusiveTeaserRecord = {
      group: teaser?.group ?? EExclusiveTeaserGroup.Test,
      assignedAt: teaser?.assignedAt ?? finishedAt,
      assignedSeriesId: teaser?.assignedSeriesId ?? seriesId,
      releases: {[seriesId]: {finishedAt, releaseAt, shownAt: finishedAt}},
    };
    void dispatch(replaceExclusiveTeaser(record));
    close();
  },
});

export const teaserRows: readonly CheatsRow[] = [
  {id: 'teaser_info', kind: 'text', label: describe},
  {
    id: 'teaser_type',
    kind: 'button',
    label(state) {
      const {type, nextType} = selectTeased(state);
      return `Type: ${type} → ${nextType}`;
    },
    action: switchType,
  },
  {id: 'teaser_preview', kind: 'button', label: 'Teaser screen (preview, no state)', action: preview},
  createReleaseRow(
    'teaser_before',
    'Before release: timer just started (ME banner, Coming Soon, …)',
    RELEASE_DELAY_MS,
  ),
  createReleaseRow(
    'teaser_after',
    'After release: out, not opened (Continue Watching, Home banner, player, …)',
    0,
  ),
];
