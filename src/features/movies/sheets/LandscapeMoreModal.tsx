import {useImperativeHandle} from 'react';
import {useTranslation} from 'react-i18next';

import {type EpisodeRecord} from '#/core/records/EpisodeRecord';
import {type SeriesRecord} from '#/core/records/SeriesRecord';
import {MOVIE_SHEET_WIDTH} from '#/core/scaling/layoutConstants';
import {useAppDispatch} from '#/core/store/hooks';
import {PlayerSheet} from '#/features/player/sheets/frame/PlayerSheet';
import {SheetTitle} from '#/features/player/sheets/frame/SheetTitle';
import {useSheetChain} from '#/features/player/sheets/frame/useSheetChain';
import {logMoreAnswer, logMoreQuestion} from '#/features/player/sheets/more/moreMenuEvents';
import {PlaybackQualitySheet} from '#/features/player/sheets/more/PlaybackQualitySheet';
import {AudioRow, QualityRow, SubtitlesRow} from '#/features/player/sheets/more/SettingRows';
import {useEpisodeLanguages} from '#/features/player/sheets/more/useEpisodeLanguages';
import {OptionListSheet} from '#/features/player/sheets/options/OptionListSheet';
import {type ModalComponentProps} from '#/navigation/modals/RegisteredModal';
import {setAudioLang, setSubtitlesLang} from '#/state/playback/playerSlice';

type Props = ModalComponentProps & {series: SeriesRecord; episode: EpisodeRecord};

/** The menu of a movie that fills the screen. All of it opens in cards, so that the picture stays. */
export function LandscapeMoreModal({ref, onDismissCb, series, episode}: Props) {
  const {t} = useTranslation();
  const dispatch = useAppDispatch();
  const {audio, subtitles} = useEpisodeLanguages(episode);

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
        <QualityRow
          testID="movie_more_quality_btn"
          onPress={() => open('quality', () => logMoreQuestion('quality', {option: '1080p/720p/540p/close'}))}
        />
        <AudioRow
          video={episode}
          testID="movie_more_audio_btn"
          onPress={() =>
            open('audio', () => logMoreQuestion('player_audio', describeAudio(audio.selectedKey)))
          }
        />
        <SubtitlesRow
          video={episode}
          testID="movie_more_subtitles_btn"
          onPress={() =>
            open('subtitles', () => logMoreQuestion('player_subtitles', {option: subtitles.selectedKey}))
          }
        />
      </PlayerSheet>
      <PlaybackQualitySheet
        {...sheets.child('quality')}
        maxWidth={MOVIE_SHEET_WIDTH}
        onChosen={sheets.settle}
      />
      <OptionListSheet
        {...sheets.child('audio')}
        {...audio}
        maxWidth={MOVIE_SHEET_WIDTH}
        title={t('audio')}
        testIDPrefix="movie_audio"
        onSelect={chosen => {
          sheets.settle();
          dispatch(setAudioLang(chosen));
          logMoreAnswer('player_audio', describeAudio(chosen));
        }}
      />
      <OptionListSheet
        {...sheets.child('subtitles')}
        {...subtitles}
        maxWidth={MOVIE_SHEET_WIDTH}
        title={t('subtitles')}
        testIDPrefix="movie_subtitles"
        onSelect={chosen => {
          sheets.settle();
          dispatch(setSubtitlesLang(chosen));
          logMoreAnswer('player_subtitles', {option: chosen});
        }}
      />
    </>
  );
}
