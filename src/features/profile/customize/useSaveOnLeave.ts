import {useEffect, useRef, useState} from 'react';
import {type NavigationAction, useNavigation, usePreventRemove} from '@react-navigation/native';
import {useTranslation} from 'react-i18next';

import {whileOnline} from '#/core/network/whileOnline';
import {showToast} from '#/features/identity/showToast';

type Changes = {isChanged: boolean; save: () => Promise<boolean>; showSaved: () => void};

/**
 * Saves what was changed when the viewer leaves the screen, whichever way, and lets them go then. After a failure they
 * stay once; whoever leaves during a save goes at once.
 */
export function useSaveOnLeave({isChanged, save, showSaved}: Changes) {
  const {t} = useTranslation();
  const navigation = useNavigation();
  const [isSaving, setIsSaving] = useState(false);
  const [wayOut, setWayOut] = useState<NavigationAction>();
  const hasFailed = useRef(false);

  async function leave(action: NavigationAction) {
    setIsSaving(true);
    const isSaved = await whileOnline(save());
    if (isSaved === 'offline') showSaved();
    setIsSaving(false);
    if (!isSaved) showToast('error', t('somethingWentWrong'));
    if (isSaved || hasFailed.current) setWayOut(action);
    hasFailed.current = true;
  }
  usePreventRemove(isChanged && !isSaving && !wayOut, ({data}) => void leave(data.action));
  useEffect(() => {
    if (wayOut) navigation.dispatch(wayOut);
  }, [navigation, wayOut]);

  return isSaving;
}
