import {useEffect, useState} from 'react';

import {FirestoreService} from '#/core/documents/FirestoreService';
import {type UserRecord} from '#/core/records/UserDocument';
import {dispatch} from '#/core/store/appStore';
import {useAppSelector} from '#/core/store/hooks';
import {clearSessionState} from '#/features/identity/account/clearSessionState';
import {useAppGoesBackground} from '#/platform/appState/useAppGoesBackground';
import {authService} from '#/platform/services';
import {selectorUser} from '#/state/profile/userSelectors';
import {setUser} from '#/state/profile/userSlice';

/** Follows the viewer's document while the app is in front. An account that is gone ends the session. */
export function useUserDocument() {
  const userId = useAppSelector(selectorUser)?.userId;
  const [isInFront, setIsInFront] = useState(true);
  useAppGoesBackground({
    inactiveCallback: () => setIsInFront(false),
    activeCallback: () => setIsInFront(true),
  });

  useEffect(() => {
    if (!userId || !isInFront) return undefined;
    const isSignedIn = () => authService.currentUser()?.uid === userId;
    return FirestoreService.listenForDocumentChanges<UserRecord>(
      'users',
      userId,
      user => isSignedIn() && dispatch(setUser({...user, userId})),
      () => isSignedIn() && dispatch(clearSessionState()),
    );
  }, [isInFront, userId]);
}
