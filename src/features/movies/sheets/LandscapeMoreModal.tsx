import {useImperativeHandle} from 'react';
import {useTranslation} from 'react-i18next';

import {AudioLanguageIcon} from '#/assets/icons/AudioLanguageIcon';
import {QualityIcon} from '#/assets/icons/QualityIcon';
import {SubtitlesIcon} from '#/assets/icons/SubtitlesIcon';
import {type EpisodeRecord} from '#/core/records/EpisodeRecord';
import {type SeriesRecord} from '#/core/records/SeriesRecord';
import {MOVIE_SHEET_WIDTH} from '#/core/scaling/layoutConstants';
import {useAppDispatch, useAppSelector} from '#/core/store/hooks';
import {resolveSubtitleLanguage} from '#/features/playback/rules/resolveSubtitleLanguage';
import {getAvailableAudioLanguages, resolveAudioLanguage} from '#/features/playback/source/audioLanguages';
import {PlayerSheet} from '#/features/player/sheets/frame/PlayerSheet';
import {SheetTitle} from '#/features/player/sheets/frame/SheetTitle';
import {useSheetChain} from '#/features/player/sheets/frame/useSheetChain';
import {getLanguageOptions} from '#/features/player/sheets/languages/languageOptions';
import {logMoreAnswer, logMoreQuestion} from '#/features/player/sheets/more/moreMenuEvents';
import {MoreMenuRow} from '#/features/player/sheets/more/MoreMenuRow';
import {OptionListSheet} from '#/features/player/sheets/options/OptionListSheet';
import {QualityBottomSheet} from '#/features/player/sheets/options/QualityBottomSheet';
import {type ModalComponentProps} from '#/navigation/modals/RegisteredModal';
import {selectorLanguage} from '#/state/language/languageSelectors';
import {
  selectorAudioLang,
  selectorPlaybackQuality,
  selectorSubtitlesLang,
} from '#/state/playback/playerSelectors';
import {setAudioLang, setPlaybackQuality, setSubtitlesLang} from '#/state/playback/playerSlice';

type Props = ModalComponentProps & {series: SeriesRecord; episode: EpisodeRecord};

/** The menu of a movie that fills the screen. All of it opens in cards, so that the picture stays. */
export function LandscapeMoreModal({ref, onDismissCb, series, episode}: Props) {
  const {t} = useTranslation();
  const dispatch = useAppDispatch();
  const appLanguage = useAppSelector(selectorLanguage);
  const quality = useAppSelector(selectorPlaybackQuality);
  const audioLanguages = getAvailableAudioLanguages(episode);
  const audio = resolveAudioLanguage(useAppSelector(selectorAudioLang), appLanguage, audioLanguages);
  const subtitles =
    resolveSubtitleLanguage(episode, useAppSelector(selectorSubtitlesLang), appLanguage) ?? 'off';
  const audioOptions = getLanguageOptions(audioLanguages);
  const subtitleOptions = [
    {key: 'off', title: t('off')},
    ...getLanguageOptions(Object.keys(episode.subs ?? {})),
  ];

  const sheets = useSheetChain(onDismissCb);
  useImperativeHandle(ref, () => ({present: () => sheets.show('menu'), dismiss: () => sheets.end()}));
  function open(name: string, logQuestion: () => void) {
    sheets.show(name);
    logQuestion();
  }
  const describeAudio = (option: string) => ({
    series_id: series.videoId,
    series_name: series.originalName || series.name,
    episode_id: episode.chapterId,
    episode_number: String(episode.position),
    option,
  });
  const findTitle = (options: readonly {key: string; title: string}[], wanted: string) =>
    options.find(({key}) => key === wanted)?.title ?? '';

  return (
    <>
      <PlayerSheet
        {...sheets.menu}
        title={t('playbackSettings')}
        maxWidth={MOVIE_SHEET_WIDTH}
        testID="movie_more_modal"
        header={
          <SheetTitle title={t('playbackSettings')} testIDPrefix="movie_more" onClose={() => sheets.end()} />
        }
      >
        <MoreMenuRow
          Icon={QualityIcon}
          label={t('quality')}
          value={quality}
          testID="movie_more_quality_btn"
          onPress={() => open('quality', () => logMoreQuestion('quality', {option: '1080p/720p/540p/close'}))}
        />
        {audioLanguages.length > 1 && (
          <MoreMenuRow
            Icon={AudioLanguageIcon}
            label={t('audio')}
            value={findTitle(audioOptions, audio)}
            testID="movie_more_audio_btn"
            onPress={() => open('audio', () => logMoreQuestion('player_audio', describeAudio(audio)))}
          />
        )}
        <MoreMenuRow
          Icon={SubtitlesIcon}
          label={t('subtitles')}
          value={findTitle(subtitleOptions, subtitles)}
          testID="movie_more_subtitles_btn"
          onPress={() => open('subtitles', () => logMoreQuestion('player_subtitles', {option: subtitles}))}
        />
      </PlayerSheet>
      <QualityBottomSheet
        {...sheets.child('quality')}
        maxWidth={MOVIE_SHEET_WIDTH}
        selectedQuality={quality}
        onSelectQuality={chosen => {
          sheets.settle();
          logMoreAnswer('quality', {option: chosen});
          dispatch(setPlaybackQuality(chosen));
        }}
      />
      <OptionListSheet
        {...sheets.child('audio')}
        maxWidth={MOVIE_SHEET_WIDTH}
        title={t('audio')}
        testIDPrefix="movie_audio"
        options={audioOptions}
        selectedKey={audio}
        onSelect={chosen => {
          sheets.settle();
          dispatch(setAudioLang(chosen));
          logMoreAnswer('player_audio', describeAudio(chosen));
        }}
      />
      <OptionListSheet
        {...sheets.child('subtitles')}
        maxWidth={MOVIE_SHEET_WIDTH}
        title={t('subtitles')}
        testIDPrefix="movie_subtitles"
        options={subtitleOptions}
        selectedKey={subtitles}
        onSelect={chosen => {
          sheets.settle();
          dispatch(setSubtitlesLang(chosen));
          logMoreAnswer('player_subtitles', {option: chosen});
        }}
      />
    </>
  );
}
