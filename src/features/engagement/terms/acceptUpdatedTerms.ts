import {AnalyticsModule} from '#/analytics/AnalyticsModule';
import {AppConstants} from '#/core/constants/AppConstants';
import {dispatch, getState} from '#/core/store/appStore';
import {setHasSeenUpdatedPoliciesModal} from '#/features/support/legal/consentFlags';
import {acceptLegalDocs} from '#/features/support/legal/legalDocRecords';
import {getAcceptedLegalDocUrl} from '#/features/support/legal/legalDocRules';
import {clock} from '#/platform/clock/clock';
import {selectorCurrentTab} from '#/state/app/appSelectors';
import {setIsEngagementModalVisible, setShouldShowLoginModalAfterPolicies} from '#/state/app/appSlice';
import {selectorLegalDocsManifest, selectorUser} from '#/state/profile/userSelectors';
import {setHasSeenUpdatedPoliciesModalV2} from '#/state/profile/userSlice';

import {engagementModals} from '../sheets/engagementModals';

const QUESTION = {
  id: 'legal_docs_update',
  text: "We've updated our Terms of Use and Privacy Policy",
  type: 'option',
};

const LOGIN_DELAY_MS = 100;

/** What the viewer agrees to by the option of this label. Records that can't be written now follow later. */
export function acceptUpdatedTerms(value: string) {
  const state = getState();
  const manifest = selectorLegalDocsManifest(state);
  AnalyticsModule.getInstance().logEvent('question_answered', {
    ...QUESTION,
    place: selectorCurrentTab(state),
    privacy_policy_link:
      getAcceptedLegalDocUrl(manifest, 'privacy-policy') ?? AppConstants.PRIVACY_POLICY_URL,
    terms_of_use_link: getAcceptedLegalDocUrl(manifest, 'terms-of-use') ?? AppConstants.TERMS_OF_USE_URL,
    subscription_terms_link:
      getAcceptedLegalDocUrl(manifest, 'subscription-terms') ?? AppConstants.SUBSCRIPTION_TERMS_URL,
    value,
  });
  dispatch(setHasSeenUpdatedPoliciesModalV2(true));
  const userId = selectorUser(state)?.userId;
  if (!userId) return;
  void dispatch(setHasSeenUpdatedPoliciesModal({userId}));
  void dispatch(acceptLegalDocs({userId, acceptanceType: 'active'}));
}

/** Opens the login sheet that waited for the answer. No launch modal may come in between. */
export function openHeldBackLogin() {
  if (!getState().App.shouldShowLoginModalAfterPolicies) return;
  const release = () => void dispatch(setShouldShowLoginModalAfterPolicies(false));
  dispatch(setIsEngagementModalVisible(true));
  clock.after(LOGIN_DELAY_MS, () => {
    const options = {
      place: 'Home',
      backdropOpacity: 0,
      trackSessionDedup: true,
      onModalCloseCallback: release,
    };
    if (engagementModals.openLoginModal(options)) return;
    dispatch(setIsEngagementModalVisible(false));
    release();
  });
}
