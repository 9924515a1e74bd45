import {LocalStorage} from '#/core/storage/LocalStorage';
import {LocalStorageKeys} from '#/core/storage/LocalStorageKeys';
import {dispatch, getState} from '#/core/store/appStore';
import {
  getAcceptedLegalDocs,
  simulateLegalDocsVersionBumpCheat,
} from '#/features/support/legal/legalDocRecords';
import {setHasClosedPlayerThisSession, setHasStartedPlaybackThisSession} from '#/state/app/appSlice';
import {EStartupModal} from '#/state/app/EStartupModal';
import {setLifetimeShownCount, setShownSinceLaunchCount} from '#/state/app/startupModalManagerSlice';
import {selectorUser} from '#/state/profile/userSelectors';
import {setHasShownForYouIntro} from '#/state/profile/userSlice';

import {type CheatsRow} from '../rows/CheatsRow';

/** Due again once the viewer has started an episode and left the player. */
function resetForYouIntro() {
  const count = {name: EStartupModal.ForYouIntro, count: 0};
  dispatch(setHasShownForYouIntro(false));
  dispatch(setLifetimeShownCount(count));
  dispatch(setShownSinceLaunchCount(count));
  dispatch(setHasClosedPlayerThisSession(false));
  dispatch(setHasStartedPlaybackThisSession(false));
}

/** Due again on the same day, with the first premiere. */
function resetNewSeries() {
  const {LAST_TIME_NEW_SERIES_MODAL_SHOWN, LAST_PREMIERE_SHOWN_ID, NEW_SERIES_MODAL_SHOW_COUNTS} =
    LocalStorageKeys;
  LocalStorage.removeItemFromStorage(LAST_TIME_NEW_SERIES_MODAL_SHOWN);
  LocalStorage.removeItemFromStorage(LAST_PREMIERE_SHOWN_ID);
  LocalStorage.removeItemFromStorage(NEW_SERIES_MODAL_SHOW_COUNTS);
  dispatch(setLifetimeShownCount({name: EStartupModal.NewSeries, count: 0}));
}

/** Asks for the viewer's consent anew. */
async function outdateLegalDocs({close}: {close: () => void}) {
  close();
  const count = {name: EStartupModal.UpdatedTermsOfUse, count: 0};
  dispatch(setLifetimeShownCount(count));
  dispatch(setShownSinceLaunchCount(count));
  await dispatch(simulateLegalDocsVersionBumpCheat());
  const userId = selectorUser(getState())?.userId;
  if (userId) await dispatch(getAcceptedLegalDocs({userId}));
}

export const resetRows: readonly CheatsRow[] = [
  {id: 'reset_explore_intro', kind: 'button', label: 'Reset the explore intro', action: resetForYouIntro},
  {
    id: 'reset_new_series',
    kind: 'button',
    label: 'Reset the new-series recommendation',
    action: resetNewSeries,
  },
  {
    id: 'reset_legal_docs',
    kind: 'button',
    label: 'Put newer legal documents in force',
    action: outdateLegalDocs,
  },
];
