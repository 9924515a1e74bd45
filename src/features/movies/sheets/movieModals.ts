import {EPlayerModals} from '#/core/constants/enumerations/EPlayerModals';
import {type EpisodeRecord} from '#/core/records/EpisodeRecord';
import {type SeriesRecord} from '#/core/records/SeriesRecord';
import {NewAgeConfirmationModal} from '#/features/player/sheets/age/NewAgeConfirmationModal';
import {type RegisteredModal} from '#/navigation/modals/RegisteredModal';

import {LandscapeMoreModal} from './LandscapeMoreModal';
import {MovieMoreModal} from './MovieMoreModal';

declare module '#/core/records/ModalStackEntry' {
  interface ModalData {
    MovieMoreModal: object;
    MovieMoreLandscapeModal: object;
  }
}

/** The sheets that open by name over the movie player. Each is given the movie and its episode. */
export const MOVIE_MODALS: readonly RegisteredModal<{series: SeriesRecord; episode: EpisodeRecord}>[] = [
  {name: EPlayerModals.AgeConfirmationModal, component: NewAgeConfirmationModal},
  {name: EPlayerModals.MovieMoreModal, component: MovieMoreModal},
  {name: EPlayerModals.MovieMoreLandscapeModal, component: LandscapeMoreModal},
];
