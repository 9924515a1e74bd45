import {useTranslation} from 'react-i18next';

import {type VideoQuality} from '#/core/records/EpisodeRecord';

import {SheetTitle} from '../frame/SheetTitle';
import {ChoiceSheet, type ChoiceSheetProps} from './ChoiceSheet';

const QUALITIES = (['1080p', '720p', '540p'] satisfies VideoQuality[]).map(key => ({key, title: key}));

type Quality = (typeof QUALITIES)[number]['key'];

type Props = Omit<ChoiceSheetProps<Quality>, 'onSelect' | 'selectedKey'> & {
  selectedQuality: string;
  onSelectQuality: (quality: Quality) => void;
};

export function QualityBottomSheet({selectedQuality, onSelectQuality, ...sheetProps}: Props) {
  const {t} = useTranslation();
  return (
    <ChoiceSheet
      {...sheetProps}
      options={QUALITIES}
      selectedKey={selectedQuality}
      title={t('currentQuality')}
      testIDPrefix="quality"
      Header={SheetTitle}
      onSelect={onSelectQuality}
    />
  );
}
