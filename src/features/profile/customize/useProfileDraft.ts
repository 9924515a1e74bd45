import {useState} from 'react';

import {useAppDispatch, useAppSelector} from '#/core/store/hooks';
import {updateUser} from '#/features/identity/account/userDocument';
import {selectorUser} from '#/state/profile/userSelectors';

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
  const isChanged =
    user !== null &&
    (current.avatarUrl !== stored.avatarUrl ||
      current.name.trim() !== stored.name.trim() ||
      current.preferences.join() !== stored.preferences.join());

  return {
    ...current,
    isChanged,
    change: (changes: Draft) => setDraft(old => ({...old, ...changes})),
    /** Tells whether it worked. */
    async save() {
      if (!user) return true;
      const end = await dispatch(
        updateUser({
          userId: user.userId,
          email: user.email,
          displayName: current.name.trim(),
          photoUrl: current.avatarUrl === stored.avatarUrl ? user.photoUrl : null,
          avatarUrl: current.avatarUrl || null,
          preferences: withHiddenPreferences(current.preferences, user.preferences),
        }),
      );
      return updateUser.fulfilled.match(end);
    },
  };
}
