import {type RefObject, useImperativeHandle, useRef} from 'react';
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
import {getLanguageOptions} from '#/features/player/sheets/languages/languageOptions';
import {logMoreAnswer, logMoreQuestion} from '#/features/player/sheets/more/moreMenuEvents';
import {MoreMenuRow} from '#/features/player/sheets/more/MoreMenuRow';
import {type ChoiceSheetHandle} from '#/features/player/sheets/options/ChoiceSheet';
import {OptionListSheet} from '#/features/player/sheets/options/OptionListSheet';
import {QualityBottomSheet} from '#/features/player/sheets/options/QualityBottomSheet';
import {type ModalComponentProps, type ModalHandle} from '#/navigation/modals/RegisteredModal';
import {selectorLanguage} from '#/state/language/languageSelectors';
import {
  selectorAudioLang,
  selectorPlaybackQuality,
  selectorSubtitlesLang,
} from '#/state/playback/playerSelectors';
import {setAudioLang, setPlaybackQuality, setSubtitlesLang} from '#/state/playback/playerSlice';

type Props = ModalComponentProps & {series: SeriesRecord; episode: EpisodeRecord};
type Child = RefObject<ChoiceSheetHandle | null>;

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

  const menu = useRef<ModalHandle>(null);
  const qualitySheet: Child = useRef(null);
  const audioSheet: Child = useRef(null);
  const subtitlesSheet: Child = useRef(null);
  /** What follows when the open card has closed; nothing: the picture. */
  const next = useRef<() => void>(undefined);

  useImperativeHandle(ref, () => ({
    present: () => menu.current?.present(),
    dismiss() {
      next.current = undefined;
      menu.current?.dismiss();
      for (const child of [qualitySheet, audioSheet, subtitlesSheet]) child.current?.onClose();
    },
  }));
  function handleDismiss() {
    const follow = next.current;
    next.current = undefined;
    (follow ?? onDismissCb)();
  }
  function open(child: Child, logQuestion: () => void) {
    next.current = () => child.current?.onOpen();
    menu.current?.dismiss();
    logQuestion();
  }
  const card = {
    maxWidth: MOVIE_SHEET_WIDTH,
    onDismiss: handleDismiss,
    // Who has only looked comes back to the menu.
    onUserClose() {
      next.current = () => menu.current?.present();
    },
  };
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
        ref={menu}
        maxWidth={MOVIE_SHEET_WIDTH}
        testID="movie_more_modal"
        header={
          <SheetTitle
            title={t('playbackSettings')}
            testIDPrefix="movie_more"
            onClose={() => menu.current?.dismiss()}
          />
        }
        onDismiss={handleDismiss}
      >
        <MoreMenuRow
          Icon={QualityIcon}
          label={t('quality')}
          value={quality}
          testID="movie_more_quality_btn"
          onPress={() =>
            open(qualitySheet, () => logMoreQuestion('quality', {option: '1080p/720p/540p/close'}))
          }
        />
        {audioLanguages.length > 1 && (
          <MoreMenuRow
            Icon={AudioLanguageIcon}
            label={t('audio')}
            value={findTitle(audioOptions, audio)}
            testID="movie_more_audio_btn"
            onPress={() => open(audioSheet, () => logMoreQuestion('player_audio', describeAudio(audio)))}
          />
        )}
        <MoreMenuRow
          Icon={SubtitlesIcon}
          label={t('subtitles')}
          value={findTitle(subtitleOptions, subtitles)}
          testID="movie_more_subtitles_btn"
          onPress={() => open(subtitlesSheet, () => logMoreQuestion('player_subtitles', {option: subtitles}))}
        />
      </PlayerSheet>
      <QualityBottomSheet
        {...card}
        ref={qualitySheet}
        selectedQuality={quality}
        onSelectQuality={chosen => {
          logMoreAnswer('quality', {option: chosen});
          dispatch(setPlaybackQuality(chosen));
        }}
      />
      <OptionListSheet
        {...card}
        ref={audioSheet}
        title={t('audio')}
        testIDPrefix="movie_audio"
        options={audioOptions}
        selectedKey={audio}
        onSelect={chosen => {
          dispatch(setAudioLang(chosen));
          logMoreAnswer('player_audio', describeAudio(chosen));
        }}
      />
      <OptionListSheet
        {...card}
        ref={subtitlesSheet}
        title={t('subtitles')}
        testIDPrefix="movie_subtitles"
        options={subtitleOptions}
        selectedKey={subtitles}
        onSelect={chosen => {
          dispatch(setSubtitlesLang(chosen));
          logMoreAnswer('player_subtitles', {option: chosen});
        }}
      />
    </>
  );
}
