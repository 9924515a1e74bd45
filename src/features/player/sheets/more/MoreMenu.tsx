import {useNavigation} from '@react-navigation/native';
import {type Ref, useEffect, useEffectEvent, useImperativeHandle} from 'react';
import {useTranslation} from 'react-i18next';

import {AudioLanguageIcon} from '#/assets/icons/AudioLanguageIcon';
import {FullscreenIcon} from '#/assets/icons/FullscreenIcon';
import {PlaybackSpeedTriangleIcon} from '#/assets/icons/PlaybackSpeedTriangleIcon';
import {QualityIcon} from '#/assets/icons/QualityIcon';
import {SubtitlesIcon} from '#/assets/icons/SubtitlesIcon';
import {WarningCircleIcon} from '#/assets/icons/WarningCircleIcon';
import {type EpisodeRecord} from '#/core/records/EpisodeRecord';
import {type SeriesRecord} from '#/core/records/SeriesRecord';
import {MOVIE_SHEET_WIDTH} from '#/core/scaling/layoutConstants';
import {useAppDispatch, useAppSelector} from '#/core/store/hooks';
import {FORMAT_QUESTION_ID} from '#/features/playback/rules/formatQuestion';
import {getScreenOrientationParam} from '#/features/playback/rules/getScreenOrientationParam';
import {resolveSubtitleLanguage} from '#/features/playback/rules/resolveSubtitleLanguage';
import {getAvailableAudioLanguages, resolveAudioLanguage} from '#/features/playback/source/audioLanguages';
import {reportEpisodeProblem} from '#/features/support/report/reportEpisodeProblem';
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
import {useSheetChain} from '../frame/useSheetChain';
import {getLanguageOptions} from '../languages/languageOptions';
import {QualityBottomSheet} from '../options/QualityBottomSheet';
import {logMoreAnswer, logMoreQuestion} from './moreMenuEvents';
import {MoreMenuRow} from './MoreMenuRow';
import {getSpeedLabel} from './playbackSpeeds';
import {PlaybackSpeedSheet} from './PlaybackSpeedSheet';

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

  const sheets = useSheetChain(onClosed);
  const qualitySheet = sheets.child('quality');
  const {onDismiss: handleSpeedDismiss, ...speedSheet} = sheets.child('speed');
  useImperativeHandle(ref, () => ({dismissAll: () => sheets.end()}));

  const start = useEffectEvent(() => {
    sheets.show('menu');
    if (canTurn) logMoreQuestion(FORMAT_QUESTION_ID, {option: getScreenOrientationParam(isHorizontal)});
  });
  useEffect(() => start(), []);

  function openQuality() {
    sheets.show('quality');
    logMoreQuestion('quality', {option: quality});
  }
  function handleSelectQuality(chosen: string) {
    sheets.settle();
    logMoreAnswer('quality', {option: chosen});
    dispatch(setPlaybackQuality(chosen));
  }
  function turn() {
    logMoreAnswer(FORMAT_QUESTION_ID, {option: getScreenOrientationParam(!isHorizontal)});
    dispatch(setIsHorizontalFormat(!isHorizontal));
    sheets.end();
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

  function report() {
    onClosed();
    reportEpisodeProblem({series, video, place: 'player_more'});
  }

  return (
    <>
      <PlayerSheet
        {...sheets.menu}
        title={t('playbackSettings')}
        maxWidth={maxWidth}
        testID="player_more_modal"
        header={
          <SheetTitle title={t('playbackSettings')} testIDPrefix="player_more" onClose={() => sheets.end()} />
        }
      >
        <MoreMenuRow
          Icon={QualityIcon}
          label={t('quality')}
          value={quality}
          testID="player_more_quality_btn"
          onPress={openQuality}
        />
        <MoreMenuRow
          Icon={PlaybackSpeedTriangleIcon}
          label={t('playbackSpeed')}
          value={getSpeedLabel(speed)}
          testID="player_more_speed_btn"
          onPress={() => sheets.show('speed')}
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
            onPress={() => sheets.end(openAudio)}
          />
        )}
        <MoreMenuRow
          Icon={SubtitlesIcon}
          label={t('subtitles')}
          value={subtitleLanguage ? getTitle(subtitleLanguage) : t('off')}
          testID="player_more_subtitles_btn"
          onPress={() => sheets.end(openSubtitles)}
        />
        <MoreMenuRow
          Icon={WarningCircleIcon}
          label={t('reportABug')}
          testID="player_more_report_btn"
          onPress={() => sheets.end(report)}
        />
      </PlayerSheet>
      <QualityBottomSheet
        {...qualitySheet}
        selectedQuality={quality}
        maxWidth={maxWidth}
        onSelectQuality={handleSelectQuality}
        onUserClose={() => logMoreAnswer('quality', {option: 'close'})}
      />
      <PlaybackSpeedSheet
        {...speedSheet}
        maxWidth={maxWidth}
        onChange={sheets.settle}
        onBackCallback={handleSpeedDismiss}
      />
    </>
  );
}
