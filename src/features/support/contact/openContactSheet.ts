import {EGlobalModals} from '#/core/constants/enumerations/EGlobalModals';
import {dispatch} from '#/core/store/appStore';
import {openModal} from '#/state/app/modalsSlice';
import {type TranslationKey} from '#/translations/TranslationKey';

export type ContactSheetData = {
  /** Where it opens; "My Account" when it isn't given. */
  place?: string;
  /** In place of the sheet's own texts. */
  customTitle?: TranslationKey;
  customDescription?: TranslationKey;
};

/** Offers all ways to the support, over any screen. */
export function openContactSheet(data: ContactSheetData = {}) {
  dispatch(openModal({name: EGlobalModals.ContactUsModal, data}));
}
