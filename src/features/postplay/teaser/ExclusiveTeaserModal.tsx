import {useTranslation} from 'react-i18next';

import {type SeriesRecord} from '#/core/records/SeriesRecord';
import {type ModalComponentProps} from '#/navigation/modals/RegisteredModal';
import {useSheetHandle} from '#/navigation/modals/useSheetHandle';

import {StepSheet} from '../steps/StepSheet';
import {ExclusiveTeaser} from './ExclusiveTeaser';

type Props = ModalComponentProps & {series?: SeriesRecord};

/** The teaser over the player, where no post-play follows. */
export function ExclusiveTeaserModal({ref, series, onDismissCb}: Props) {
  const {t} = useTranslation();
  const {sheet, close} = useSheetHandle(ref);
  return (
    <StepSheet ref={sheet} title={t('exclusiveTeaserTitle')} onDismiss={onDismissCb}>
      {series && <ExclusiveTeaser isFinaleStep isSheet series={series} onContinue={close} />}
    </StepSheet>
  );
}
