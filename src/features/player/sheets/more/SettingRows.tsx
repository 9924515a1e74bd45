import {useTranslation} from 'react-i18next';

import {AudioLanguageIcon} from '#/assets/icons/AudioLanguageIcon';
import {QualityIcon} from '#/assets/icons/QualityIcon';
import {SubtitlesIcon} from '#/assets/icons/SubtitlesIcon';
import {type EpisodeRecord} from '#/core/records/EpisodeRecord';
import {useAppSelector} from '#/core/store/hooks';
import {selectorPlaybackQuality} from '#/state/playback/playerSelectors';

import {MoreMenuRow} from './MoreMenuRow';
import {useEpisodeLanguages} from './useEpisodeLanguages';

type Props = {testID: string; onPress: () => void};

export function QualityRow(row: Props) {
  const {t} = useTranslation();
  const quality = useAppSelector(selectorPlaybackQuality);
  return <MoreMenuRow {...row} Icon={QualityIcon} label={t('quality')} value={quality} />;
}

/** Only where there is a choice. */
export function AudioRow({video, ...row}: Props & {video: EpisodeRecord}) {
  const {t} = useTranslation();
  const {options, title} = useEpisodeLanguages(video).audio;
  return (
    options.length > 1 && <MoreMenuRow {...row} Icon={AudioLanguageIcon} label={t('audio')} value={title} />
  );
}

export function SubtitlesRow({video, ...row}: Props & {video: EpisodeRecord}) {
  const {t} = useTranslation();
  const {title} = useEpisodeLanguages(video).subtitles;
  return <MoreMenuRow {...row} Icon={SubtitlesIcon} label={t('subtitles')} value={title} />;
}
