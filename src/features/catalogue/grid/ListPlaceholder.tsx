import {type ReactNode, useEffect, useState} from 'react';

import {useAppSelector} from '#/core/store/hooks';
import {clock} from '#/platform/clock/clock';
import {selectorNetworkAvailable} from '#/state/app/appSelectors';
import {type TranslationKey} from '#/translations/TranslationKey';

import {NothingCame} from '../loading/NothingCame';
import {askForPagesAgain} from '../loading/usePageRequest';

const PATIENCE = 10_000;

type Props = {
  offlineText?: TranslationKey;
  /** Something else says already that there is no network. */
  isOfflineTold?: boolean;
  children: ReactNode;
};

/** In place of a list that is empty: its skeleton, until nobody would believe it. The list comes by itself. */
export function ListPlaceholder({offlineText = 'listOfflineText', isOfflineTold = false, children}: Props) {
  const isOnline = useAppSelector(selectorNetworkAvailable);
  const [isLate, setIsLate] = useState(false);
  useEffect(() => (isLate ? undefined : clock.after(PATIENCE, () => setIsLate(true))), [isLate]);
  if ((isOnline || isOfflineTold) && !isLate) return children;

  function tryAgain() {
    setIsLate(false);
    askForPagesAgain();
  }
  return <NothingCame text="homeEmptyText" offlineText={offlineText} onTryAgain={tryAgain} />;
}
