import {createSlice, type PayloadAction} from '@reduxjs/toolkit';

import {or, recordOf} from '#/core/documents/Shape';
import {
  type ExclusiveTeaserRecord,
  type ExclusiveTeaserRelease,
  exclusiveTeaserShape,
} from '#/core/records/ExclusiveTeaserRecord';
import {fieldSetters} from '#/core/store/fieldSetters';
import {type SlicePersistence} from '#/core/store/SlicePersistence';
import {isViewerGone} from '#/state/profile/accountActions';
import {getAppAttributionRequest} from '#/state/profile/userRequests';

import {mergeExclusiveTeaser} from './exclusiveTeaserRules';

type ExclusiveTeaserState = {
  teaser: ExclusiveTeaserRecord | null;
  /** The account's stored copy has been merged in. */
  isAccountRestored: boolean;
  /** Releases that have come while the app ran. */
  releaseTicks: number;
};

declare module '#/core/store/RootState' {
  interface RootState {
    ExclusiveTeaser: ExclusiveTeaserState;
  }
}

const initialState: ExclusiveTeaserState = {teaser: null, isAccountRestored: false, releaseTicks: 0};

export const exclusiveTeaserPersistence: SlicePersistence<ExclusiveTeaserState> = {
  documents: {teaser: or(recordOf(exclusiveTeaserShape), null)},
  fields: {
    teaser: 'kept',
    isAccountRestored: 'transient',
    releaseTicks: 'transient',
  },
};

export const {
  name: exclusiveTeaserName,
  reducer: exclusiveTeaserReducer,
  actions: {
    setExclusiveTeaser,
    setExclusiveTeaserRelease,
    updateExclusiveTeaserRelease,
    exclusiveTeaserReleaseTick,
  },
} = createSlice({
  name: 'ExclusiveTeaser',
  initialState,
  reducers: {
    setExclusiveTeaser: fieldSetters<ExclusiveTeaserState>()('teaser'),
    setExclusiveTeaserRelease(
      state,
      {payload}: PayloadAction<{seriesId: string; release: ExclusiveTeaserRelease}>,
    ) {
      if (state.teaser) state.teaser.releases[payload.seriesId] = payload.release;
    },
    updateExclusiveTeaserRelease(
      state,
      {payload}: PayloadAction<{seriesId: string; changes: Partial<ExclusiveTeaserRelease>}>,
    ) {
      const release = state.teaser?.releases[payload.seriesId];
      if (release) Object.assign(release, payload.changes);
    },
    /** Selections that read the clock are only made again when the state changes. */
    exclusiveTeaserReleaseTick(state) {
      state.releaseTicks += 1;
    },
  },
  extraReducers: builder =>
    builder
      .addCase(getAppAttributionRequest.fulfilled, (state, {payload}) => {
        state.teaser = mergeExclusiveTeaser(state.teaser, payload?.exclusiveTeaser);
        if (payload) state.isAccountRestored = true;
      })
      .addMatcher(isViewerGone, () => initialState),
});
