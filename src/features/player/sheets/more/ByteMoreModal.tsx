import {useNavigation} from '@react-navigation/native';
import {type Ref, useEffect, useEffectEvent, useImperativeHandle} from 'react';
import {useTranslation} from 'react-i18next';

import {FullscreenIcon} from '#/assets/icons/FullscreenIcon';
import {PlaybackSpeedTriangleIcon} from '#/assets/icons/PlaybackSpeedTriangleIcon';
import {PlayerShareIcon} from '#/assets/icons/PlayerShareIcon';
import {WarningCircleIcon} from '#/assets/icons/WarningCircleIcon';
import {EGlobalModals} from '#/core/constants/enumerations/EGlobalModals';
import {type EpisodeRecord} from '#/core/records/EpisodeRecord';
import {type SeriesRecord} from '#/core/records/SeriesRecord';
import {MOVIE_SHEET_WIDTH} from '#/core/scaling/layoutConstants';
import {useAppDispatch, useAppSelector} from '#/core/store/hooks';
import {FORMAT_QUESTION_ID} from '#/features/playback/rules/formatQuestion';
import {getScreenOrientationParam} from '#/features/playback/rules/getScreenOrientationParam';
import {getAvailableAudioLanguages} from '#/features/playback/source/audioLanguages';
import {reportEpisodeProblem} from '#/features/support/report/reportEpisodeProblem';
import {Modal} from '#/navigation/Navigators';
import {openModal} from '#/state/app/modalsSlice';
import {
  selectorHorizontalEpisodes,
  selectorIsHorizontalFormat,
  selectorPlaybackQuality,
  selectorPlaybackSpeed,
} from '#/state/playback/playerSelectors';
import {setIsHorizontalFormat} from '#/state/playback/playerSlice';
import {useDimensions} from '#/ui/dimensions/DimensionsContext';

import {PlayerSheet} from '../frame/PlayerSheet';
import {SheetTitle} from '../frame/SheetTitle';
import {useSheetChain} from '../frame/useSheetChain';
import {logMoreAnswer, logMoreQuestion, MORE_PLACE} from './moreMenuEvents';
import {MoreMenuRow} from './MoreMenuRow';
import {PlaybackQualitySheet} from './PlaybackQualitySheet';
import {getSpeedLabel} from './playbackSpeeds';
import {PlaybackSpeedSheet} from './PlaybackSpeedSheet';
import {AudioRow, QualityRow, SubtitlesRow} from './SettingRows';

export type ByteMoreModalHandle = {
  /** Closes the menu and what it has opened. */
  dismissAll: () => void;
};

type Props = {
  ref?: Ref<ByteMoreModalHandle>;
  video: EpisodeRecord;
  series: SeriesRecord;
  /** Where the menu was opened, for events. */
  place: string;
  /** Nobody is told of what plays: no friend, and no support. */
  isSettingsOnly?: boolean;
  /** When the menu, and what it has opened, has closed. */
  onClosed: () => void;
};

/**
 * What can be set while an episode plays. It opens as it is mounted. A choice leads back to the picture; who has only
 * looked comes back to the menu.
 */
export function ByteMoreModal({ref, video, series, place, isSettingsOnly = false, onClosed}: Props) {
  const {t} = useTranslation();
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const maxWidth = useDimensions().isLargeScreen ? MOVIE_SHEET_WIDTH : undefined;
  const quality = useAppSelector(selectorPlaybackQuality);
  const speed = useAppSelector(selectorPlaybackSpeed);
  const isHorizontal = useAppSelector(selectorIsHorizontalFormat);
  const canTurn = useAppSelector(state => Boolean(selectorHorizontalEpisodes(state, series.videoId)?.length));

  const sheets = useSheetChain(onClosed);
  useImperativeHandle(ref, () => ({dismissAll: () => sheets.end()}));

  const start = useEffectEvent(() => {
    sheets.show('menu');
    logMoreQuestion('player_more', {place, type: 'player', option: 'off'});
    if (canTurn) logMoreQuestion(FORMAT_QUESTION_ID, {option: getScreenOrientationParam(isHorizontal)});
  });
  useEffect(() => start(), []);

  function openQuality() {
    sheets.show('quality');
    logMoreQuestion('quality', {option: quality});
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
      availableLanguages: getAvailableAudioLanguages(video),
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
  function share() {
    onClosed();
    dispatch(openModal({name: EGlobalModals.ShareModal, data: {series, place: MORE_PLACE}}));
  }
  function report() {
    onClosed();
    reportEpisodeProblem({series, video, place: MORE_PLACE});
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
        <QualityRow testID="player_more_quality_btn" onPress={openQuality} />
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
        <AudioRow video={video} testID="player_more_audio_btn" onPress={() => sheets.end(openAudio)} />
        <SubtitlesRow
          video={video}
          testID="player_more_subtitles_btn"
          onPress={() => sheets.end(openSubtitles)}
        />
        {!isSettingsOnly && (
          <>
            <MoreMenuRow
              Icon={PlayerShareIcon}
              label={t('share')}
              testID="player_more_share_btn"
              onPress={() => sheets.end(share)}
            />
            <MoreMenuRow
              Icon={WarningCircleIcon}
              label={t('reportABug')}
              testID="player_more_report_btn"
              onPress={() => sheets.end(report)}
            />
          </>
        )}
      </PlayerSheet>
      <PlaybackQualitySheet {...sheets.child('quality')} maxWidth={maxWidth} onChosen={sheets.settle} />
      <PlaybackSpeedSheet {...sheets.child('speed')} maxWidth={maxWidth} onChange={sheets.settle} />
    </>
  );
}
