import {EGlobalModals} from '#/core/constants/enumerations/EGlobalModals';
import {dispatch} from '#/core/store/appStore';
import {openModal} from '#/state/app/modalsSlice';

import {type CheatsRow} from '../rows/CheatsRow';

/** No screen leads there yet. */
export const surveyRows: readonly CheatsRow[] = [
  {
    id: 'feedback_survey',
    kind: 'button',
    label: 'Feedback survey',
    action({close}) {
      close();
      dispatch(openModal({name: EGlobalModals.FeedbackRatingModal, data: {place: 'tester menu'}}));
    },
  },
];
