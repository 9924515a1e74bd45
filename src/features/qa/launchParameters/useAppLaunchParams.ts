import {useEffect} from 'react';

import {appLaunchParamsUtils} from '#/core/launchParameters/appLaunchParamsUtils';
import {useAppDispatch, useAppSelector} from '#/core/store/hooks';
import {clipboard} from '#/platform/clipboard/clipboard';
import {selectorUser} from '#/state/profile/userSelectors';

import {applyLaunchParameters} from './applyLaunchParameters';

export function useAppLaunchParams() {
  const dispatch = useAppDispatch();
  const userId = useAppSelector(selectorUser)?.userId;

  useEffect(() => applyLaunchParameters(dispatch), [dispatch]);

  useEffect(() => {
    if (userId && appLaunchParamsUtils.saveUserIdToClipboard) clipboard.write(userId).catch(() => undefined);
  }, [userId]);
}
