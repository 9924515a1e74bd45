import {EPlayerModals} from '#/core/constants/enumerations/EPlayerModals';
import {dispatch} from '#/core/store/appStore';
import {selectIsTeaserStepDue} from '#/features/postplay/teaser/teaserSelectors';
import {openModal} from '#/state/app/modalsSlice';

import {type SeriesEndStep} from './SeriesEndStep';

/** Where no post-play holds the teaser, a sheet does. */
export const teaserStep: SeriesEndStep = {
  name: 'teaser',
  isDue: (state, {series}) => selectIsTeaserStepDue(state, series.videoId),
  run({series}, goOn) {
    dispatch(openModal({name: EPlayerModals.ExclusiveTeaserModal, data: {series}}));
    goOn();
  },
};
