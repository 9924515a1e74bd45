import {EPlayerModals} from '#/core/constants/enumerations/EPlayerModals';
import {NewAgeConfirmationModal} from '#/features/player/sheets/age/NewAgeConfirmationModal';
import {type RegisteredModal} from '#/navigation/modals/RegisteredModal';

import {LandscapeMoreModal} from './LandscapeMoreModal';
import {MovieMoreModal} from './MovieMoreModal';

/** The sheets that open by name over the movie player. Each is given the movie and its episode. */
export const MOVIE_MODALS = [
  {name: EPlayerModals.AgeConfirmationModal, component: NewAgeConfirmationModal},
  {name: EPlayerModals.MovieMoreModal, component: MovieMoreModal},
  {name: EPlayerModals.MovieMoreLandscapeModal, component: LandscapeMoreModal},
] as RegisteredModal[];
