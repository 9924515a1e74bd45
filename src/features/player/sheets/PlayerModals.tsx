import {EPlayerModals} from '#/core/constants/enumerations/EPlayerModals';
import {type SeriesRecord} from '#/core/records/SeriesRecord';
import {ModalManagerWrapperInner} from '#/navigation/modals/ModalManagerWrapperInner';
import {type RegisteredModal} from '#/navigation/modals/RegisteredModal';

import {NewAgeConfirmationModal} from './age/NewAgeConfirmationModal';
import {EpisodesModal} from './episodes/EpisodesModal';
import {type EpisodesSheetTab} from './openEpisodesSheet';
import {DescriptionSeriesModal} from './synopsis/DescriptionSeriesModal';

declare module '#/core/records/ModalStackEntry' {
  interface ModalData {
    AgeConfirmationModal: object;
    DescriptionSeriesModal: object;
    EpisodesModal: {initialTab?: EpisodesSheetTab};
  }
}

/** The sheets that open by name over the player. Each is given the series. */
const MODALS: readonly RegisteredModal<{series: SeriesRecord}>[] = [
  {name: EPlayerModals.AgeConfirmationModal, component: NewAgeConfirmationModal},
  {name: EPlayerModals.DescriptionSeriesModal, component: DescriptionSeriesModal},
  {name: EPlayerModals.EpisodesModal, component: EpisodesModal},
];

/** Mounted once by the player's screen, inside its `SheetHost`. */
export const PlayerModals = ({series}: {series: SeriesRecord}) => (
  <ModalManagerWrapperInner modals={MODALS} modalProps={{series}} />
);
