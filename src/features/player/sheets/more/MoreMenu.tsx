import {useNavigation} from '@react-navigation/native';
import {type Ref, useEffect, useEffectEvent, useImperativeHandle, useRef} from 'react';
import {useTranslation} from 'react-i18next';

import {AudioLanguageIcon} from '#/assets/icons/AudioLanguageIcon';
import {FullscreenIcon} from '#/assets/icons/FullscreenIcon';
import {PlaybackSpeedTriangleIcon} from '#/assets/icons/PlaybackSpeedTriangleIcon';
import {QualityIcon} from '#/assets/icons/QualityIcon';
import {SubtitlesIcon} from '#/assets/icons/SubtitlesIcon';
import {type EpisodeRecord} from '#/core/records/EpisodeRecord';
import {type SeriesRecord} from '#/core/records/SeriesRecord';
import {MOVIE_SHEET_WIDTH} from '#/core/scaling/layoutConstants';
import {useAppDispatch, useAppSelector} from '#/core/store/hooks';
import {FORMAT_QUESTION_ID} from '#/features/playback/rules/formatQuestion';
import {getScreenOrientationParam} from '#/features/playback/rules/getScreenOrientationParam';
import {resolveSubtitleLanguage} from '#/features/playback/rules/resolveSubtitleLanguage';
import {getAvailableAudioLanguages, resolveAudioLanguage} from '#/features/playback/source/audioLanguages';
import {type ModalHandle} from '#/navigation/modals/RegisteredModal';
import {Modal} from '#/navigation/Navigators';
import {selectorLanguage} from '#/state/language/languageSelectors';
import {
  selectorAudioLang,
  selectorHorizontalEpisodes,
  selectorIsHorizontalFormat,
  selectorPlaybackQuality,
  selectorPlaybackSpeed,
  selectorSubtitlesLang,
} from '#/state/playback/playerSelectors';
import {setIsHorizontalFormat, setPlaybackQuality} from '#/state/playback/playerSlice';
import {useDimensions} from '#/ui/dimensions/DimensionsContext';

import {PlayerSheet} from '../frame/PlayerSheet';
import {SheetTitle} from '../frame/SheetTitle';
import {getLanguageOptions} from '../languages/languageOptions';
import {type ChoiceSheetHandle} from '../options/ChoiceSheet';
import {QualityBottomSheet} from '../options/QualityBottomSheet';
import {logMoreAnswer, logMoreQuestion} from './moreMenuEvents';
import {MoreMenuRow} from './MoreMenuRow';
import {getSpeedLabel} from './playbackSpeeds';
import {PlaybackSpeedSheet, type PlaybackSpeedSheetHandle} from './PlaybackSpeedSheet';

export type MoreMenuProps = {video: EpisodeRecord; series: SeriesRecord};

type Props = MoreMenuProps & {
  /** Closes the menu and what it has opened. */
  ref: Ref<{dismissAll: () => void}>;
  /** When the last of them has closed. */
  onClosed: () => void;
};

const getTitle = (language: string) => getLanguageOptions([language])[0]?.title ?? language;

/** Opens as it is mounted. A choice leads back to the picture; who has only looked comes back to the menu. */
export function MoreMenu({ref, video, series, onClosed}: Props) {
  const {t} = useTranslation();
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const maxWidth = useDimensions().isLargeScreen ? MOVIE_SHEET_WIDTH : undefined;
  const appLanguage = useAppSelector(selectorLanguage);
  const quality = useAppSelector(selectorPlaybackQuality);
  const speed = useAppSelector(selectorPlaybackSpeed);
  const audioSetting = useAppSelector(selectorAudioLang);
  const subtitleLanguage = resolveSubtitleLanguage(video, useAppSelector(selectorSubtitlesLang), appLanguage);
  const audioLanguages = getAvailableAudioLanguages(video);
  const isHorizontal = useAppSelector(selectorIsHorizontalFormat);
  const canTurn = useAppSelector(state => Boolean(selectorHorizontalEpisodes(state, series.videoId)?.length));

  const menu = useRef<ModalHandle>(null);
  const qualitySheet = useRef<ChoiceSheetHandle>(null);
  const speedSheet = useRef<PlaybackSpeedSheetHandle>(null);
  /** What follows when the open sheet has closed; nothing: the picture. */
  const next = useRef<(() => void) | null>(null);

  const showMenu = () => menu.current?.present();
  useEffect(() => menu.current?.present(), []);
  const askForFormat = useEffectEvent(() => {
    if (canTurn) logMoreQuestion(FORMAT_QUESTION_ID, {option: getScreenOrientationParam(isHorizontal)});
  });
  useEffect(() => askForFormat(), []);

  function goTo(follow: () => void) {
    next.current = follow;
    menu.current?.dismiss();
  }
  function handleDismiss() {
    const follow = next.current;
    next.current = null;
    if (follow) follow();
    else onClosed();
  }
  function dismissAll() {
    next.current = null;
    menu.current?.dismiss();
    qualitySheet.current?.onClose();
    speedSheet.current?.onClose();
  }
  useImperativeHandle(ref, () => ({dismissAll}));

  function openQuality() {
    next.current = showMenu;
    qualitySheet.current?.onOpen();
    logMoreQuestion('quality', {option: quality});
  }
  function handleSelectQuality(chosen: string) {
    next.current = null;
    logMoreAnswer('quality', {option: chosen});
    dispatch(setPlaybackQuality(chosen));
  }
  function turn() {
    logMoreAnswer(FORMAT_QUESTION_ID, {option: getScreenOrientationParam(!isHorizontal)});
    dispatch(setIsHorizontalFormat(!isHorizontal));
    menu.current?.dismiss();
  }
  function openSpeed() {
    next.current = showMenu;
    speedSheet.current?.onOpen();
  }
  // Only now: a screen that is covered stands still, and its sheets with it.
  function openAudio() {
    onClosed();
    navigation.navigate(Modal.AUDIO_LANGUAGE_SCREEN, {
      availableLanguages: audioLanguages,
      seriesId: series.videoId,
      seriesName: series.originalName || series.name,
      episodeId: video.chapterId,
      episodeNumber: String(video.position),
    });
  }
  function openSubtitles() {
    onClosed();
    navigation.navigate(Modal.SUBTITLES_SCREEN, {subs: video.subs});
  }

  return (
    <>
      <PlayerSheet
        ref={menu}
        maxWidth={maxWidth}
        testID="player_more_modal"
        header={
          <SheetTitle
            title={t('playbackSettings')}
            testIDPrefix="player_more"
            onClose={() => menu.current?.dismiss()}
          />
        }
        onDismiss={handleDismiss}
      >
        <MoreMenuRow
          Icon={QualityIcon}
          label={t('quality')}
          value={quality}
          testID="player_more_quality_btn"
          onPress={() => goTo(openQuality)}
        />
        <MoreMenuRow
          Icon={PlaybackSpeedTriangleIcon}
          label={t('playbackSpeed')}
          value={getSpeedLabel(speed)}
          testID="player_more_speed_btn"
          onPress={() => goTo(openSpeed)}
        />
        {canTurn && (
          <MoreMenuRow
            Icon={FullscreenIcon}
            label={t('pictureFormat')}
            value={t(isHorizontal ? 'landscapeFormat' : 'uprightFormat')}
            testID="player_more_format_btn"
            onPress={turn}
          />
        )}
        {audioLanguages.length > 1 && (
          <MoreMenuRow
            Icon={AudioLanguageIcon}
            label={t('audio')}
            value={getTitle(resolveAudioLanguage(audioSetting, appLanguage, audioLanguages))}
            testID="player_more_audio_btn"
            onPress={() => goTo(openAudio)}
          />
        )}
        <MoreMenuRow
          Icon={SubtitlesIcon}
          label={t('subtitles')}
          value={subtitleLanguage ? getTitle(subtitleLanguage) : t('off')}
          testID="player_more_subtitles_btn"
          onPress={() => goTo(openSubtitles)}
        />
      </PlayerSheet>
      <QualityBottomSheet
        ref={qualitySheet}
        selectedQuality={quality}
        maxWidth={maxWidth}
        onSelectQuality={handleSelectQuality}
        onUserClose={() => logMoreAnswer('quality', {option: 'close'})}
        onDismiss={handleDismiss}
      />
      <PlaybackSpeedSheet
        ref={speedSheet}
        maxWidth={maxWidth}
        onChange={() => {
          next.current = null;
        }}
        onBackCallback={handleDismiss}
      />
    </>
  );
}
