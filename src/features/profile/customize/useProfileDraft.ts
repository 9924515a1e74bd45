/*
 * Lays the viewer's edits over the stored profile. The draft holds only the fields that were
 * touched, so the others keep following the store.
 */
import {useState} from 'react';

import {useAppDispatch, useAppSelector} from '#/core/store/hooks';
import {updateUser} from '#/features/identity/account/userDocument';
import {selectorUser} from '#/state/profile/userSelectors';
import {setUser} from '#/state/profile/userSlice';

import {DEFAULT_AVATAR} from './avatarSets';
import {getShownPreferences, withHiddenPreferences} from './preferences';

type Draft = {avatarUrl?: string; name?: string; preferences?: string[]};

/** What the viewer changes here; the stored profile stands for the rest. */
export function useProfileDraft() {
  const dispatch = useAppDispatch();
  const user = useAppSelector(selectorUser);
  const [draft, setDraft] = useState<Draft>({});

  const stored = {
    avatarUrl: user?.avatarUrl ?? DEFAULT_AVATAR,
    name: user?.displayName ?? '',
    preferences: getShownPreferences(user?.preferences),
  };
  const current = {...stored, ...draft};
  // Names are compared trimmed, so an added space at the end is no change. Preferences are
  // compared in order: new,fantasy differs from fantasy,new.
  const isChanged =
    user !== null &&
    (current.avatarUrl !== stored.avatarUrl ||
      current.name.trim() !== stored.name.trim() ||
      current.preferences.join() !== stored.preferences.join());

  // Hidden preferences are put back here: with general and fantasy stored, choosing just new gives
  // new,general.
  const getChanges = (userId: string) => ({
    userId,
    displayName: current.name.trim(),
    avatarUrl: current.avatarUrl || null,
    preferences: withHiddenPreferences(current.preferences, user?.preferences),
  });
  return {
    ...current,
    isChanged,
    change: (changes: Draft) => setDraft(old => ({...old, ...changes})),
    /** Tells whether it worked. */
    async save() {
      // Without a user there is nothing to save, which counts as success.
      if (!user) return true;
      // A different avatar clears photoUrl; otherwise the stored one is sent along unchanged.
      const end = await dispatch(
        updateUser({
          ...getChanges(user.userId),
          email: user.email,
          photoUrl: current.avatarUrl === stored.avatarUrl ? user.photoUrl : null,
        }),
      );
      return updateUser.fulfilled.match(end);
    },
    /** Shows the changes on this device before they are saved. */
    showSaved() {
      if (user) dispatch(setUser(getChanges(user.userId)));
    },
  };
}
