import {EPlayerModals} from '#/core/constants/enumerations/EPlayerModals';
import {type SeriesRecord} from '#/core/records/SeriesRecord';
import {ModalManagerWrapperInner} from '#/navigation/modals/ModalManagerWrapperInner';
import {type RegisteredModal} from '#/navigation/modals/RegisteredModal';

import {NewAgeConfirmationModal} from './age/NewAgeConfirmationModal';
import {EpisodesModal} from './episodes/EpisodesModal';
import {DescriptionSeriesModal} from './synopsis/DescriptionSeriesModal';

/** The sheets that open by name over the player. Each is given the series. */
const MODALS = [
  {name: EPlayerModals.AgeConfirmationModal, component: NewAgeConfirmationModal},
  {name: EPlayerModals.DescriptionSeriesModal, component: DescriptionSeriesModal},
  {name: EPlayerModals.EpisodesModal, component: EpisodesModal},
] as RegisteredModal[];

/** Mounted once by the player's screen, inside its `SheetHost`. */
export const PlayerModals = ({series}: {series: SeriesRecord}) => (
  <ModalManagerWrapperInner modals={MODALS} modalProps={{series}} />
);
