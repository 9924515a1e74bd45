import {useState} from 'react';
import {useTranslation} from 'react-i18next';

import {EPHONE_CONSENT_PLACE} from '#/core/constants/enumerations/EPHONE_CONSENT_PLACE';
import {useAppDispatch, useAppSelector} from '#/core/store/hooks';
import {updateMessagingConsent} from '#/features/identity/phone/phoneRequests';
import {showToast} from '#/features/identity/showToast';
import {selectorMessagingConsents} from '#/state/profile/userSelectors';

import {logToggleAnswered} from './logToggleAnswered';
import {ToggleRow} from './ToggleRow';
import {MESSAGING_TOGGLE_ROWS} from './toggleRows';

type Row = (typeof MESSAGING_TOGGLE_ROWS)[number];

/** Which messages may come to the viewer's phone number. */
export function MessagingToggles() {
  const {t} = useTranslation();
  const dispatch = useAppDispatch();
  const consents = useAppSelector(selectorMessagingConsents);
  const [pending, setPending] = useState<readonly Row['id'][]>([]);

  async function toggle({id, name}: Row) {
    const value = !consents[id];
    logToggleAnswered(name, value);
    setPending(ids => [...ids, id]);
    const end = await dispatch(
      updateMessagingConsent({key: id, value, place: EPHONE_CONSENT_PLACE.ACCOUNT_SETTINGS}),
    );
    setPending(ids => ids.filter(other => other !== id));
    if (updateMessagingConsent.rejected.match(end)) showToast('error', t('somethingWentWrongTryAgain'));
  }
  return MESSAGING_TOGGLE_ROWS.map(row => (
    <ToggleRow
      key={row.id}
      title={row.title}
      description={row.description}
      value={consents[row.id]}
      disabled={pending.includes(row.id)}
      testID={`get_caught_up_toggle_${row.id}`}
      onToggle={() => void toggle(row)}
    />
  ));
}
