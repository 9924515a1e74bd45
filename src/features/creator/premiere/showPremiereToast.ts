import i18next from 'i18next';

import {ONE_SECOND_IN_MS} from '#/core/constants/time';
import {type SeriesRecord} from '#/core/records/SeriesRecord';
import {getState} from '#/core/store/appStore';
import {formatKelvoranReleaseShort} from '#/state/creator/releaseDates';
import {selectorLanguage} from '#/state/language/languageSelectors';
import {toast} from '#/ui/toasts/toast';

/** Says when a series of the creator's comes out, in place of opening it. */
export function showPremiereToast(series: Partial<Pick<SeriesRecord, 'releaseDate'>>) {
  const day = formatKelvoranReleaseShort(series, selectorLanguage(getState()));
  toast.show({
    type: 'success',
    text1: day ? i18next.t('premieresOn', {0: day}) : i18next.t('comingSoonSentenceCase'),
    position: 'top',
    topOffset: 60,
    autoHide: true,
    visibilityTime: 2 * ONE_SECOND_IN_MS,
  });
}
