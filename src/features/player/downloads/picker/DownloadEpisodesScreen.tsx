import {StackActions, useNavigation} from '@react-navigation/native';
import {useRef} from 'react';
import {useTranslation} from 'react-i18next';
import {ScrollView, StyleSheet} from 'react-native';

import {AnalyticsModule} from '#/analytics/AnalyticsModule';
import {DownloadEpisodesIcon} from '#/assets/icons/DownloadEpisodesIcon';
import {EText} from '#/core/constants/enumerations/EText';
import {type VideoQuality} from '#/core/records/EpisodeRecord';
import {type SeriesRecord} from '#/core/records/SeriesRecord';
import {getContentSidePadding, horizontalScale, verticalScale} from '#/core/scaling/scaling';
import {useAppDispatch, useAppSelector} from '#/core/store/hooks';
import {theme} from '#/core/theme/theme';
import {useSeriesTotalEpisodes} from '#/features/catalogue/teaser/useSeriesTotalEpisodes';
import {ActionBar} from '#/features/downloads/frame/ActionBar';
import {DownloadToast} from '#/features/downloads/frame/DownloadToast';
import {formatBytes} from '#/features/downloads/frame/formatBytes';
import {useFreeBytes} from '#/features/downloads/frame/useFreeBytes';
import {startDownload} from '#/features/downloads/tasks/startDownload';
import {Modal} from '#/navigation/Navigators';
import {selectorIsDownloadOnboardingSeen, selectorSeriesQuality} from '#/state/downloads/downloadSelectors';
import {setSeriesQuality} from '#/state/downloads/downloadSlice';
import {selectorTotalCachedBytes} from '#/state/downloads/downloadViews';
import {selectorLanguage} from '#/state/language/languageSelectors';
import {Container} from '#/ui/controls/Container';
import {HeaderWithTitleAndBackButton} from '#/ui/controls/HeaderWithTitleAndBackButton';
import {Loader} from '#/ui/controls/Loader';
import {PressableScale} from '#/ui/controls/PressableScale';
import {useDimensions} from '#/ui/dimensions/DimensionsContext';
import {FocusBlockView} from '#/ui/focus/FocusBlockView';
import {SheetFocusGuard} from '#/ui/sheets/SheetFocusGuard';
import {SheetHost} from '#/ui/sheets/SheetHost';
import {spacing} from '#/ui/styles/spacing';
import {useStyles} from '#/ui/styles/useStyles';
import {CustomText} from '#/ui/text/CustomText';

import {type ChoiceSheetHandle} from '../../sheets/options/ChoiceSheet';
import {QualityBottomSheet} from '../../sheets/options/QualityBottomSheet';
import {DownloadOnboardingModal} from '../onboarding/DownloadOnboardingModal';
import {describeSeries} from './describeSeries';
import {DownloadEpisodesGrid} from './DownloadEpisodesGrid';
import {QualityRow} from './QualityRow';
import {useDownloadEpisodesList} from './useDownloadEpisodesList';
import {useEpisodeSelection} from './useEpisodeSelection';
import {useTimedToast} from './useTimedToast';

type Props = {route: {params: {series: SeriesRecord}}};

/** The viewer chooses which episodes of a series to keep on the device. */
export function DownloadEpisodesScreen({route: {params}}: Props) {
  const {series} = params;
  const seriesId = series.videoId;
  const place = series.originalName || 'Player';
  const {t} = useTranslation();
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const styles = useStyles(createStyles, useDimensions().width);

  const {episodes, isLoading} = useDownloadEpisodesList(seriesId);
  const choice = useEpisodeSelection(seriesId, episodes);
  const quality = useAppSelector(state => selectorSeriesQuality(state, seriesId));
  const language = useAppSelector(selectorLanguage);
  const totalEpisodes = useSeriesTotalEpisodes(series) ?? 0;
  const isIntroduced = useAppSelector(selectorIsDownloadOnboardingSeen);
  const free = useFreeBytes(useAppSelector(selectorTotalCachedBytes));
  const toast = useTimedToast<'chooseEpisodesFirst' | 'downloadStarted'>();
  const qualitySheet = useRef<ChoiceSheetHandle>(null);

  const logAnswer = (answer: {option: string; id?: string; quality?: string; episode_number?: string}) =>
    AnalyticsModule.getInstance().logEvent('question_answered', {
      place,
      id: 'download_feature',
      type: 'Download Feature',
      ...answer,
    });

  function handleSelectAll() {
    logAnswer({option: 'select_all'});
    choice.toggleAll();
  }
  function handleDownload() {
    const chosen = episodes.filter(({chapterId}) => choice.selection.has(chapterId));
    if (chosen.length === 0) return toast.show('chooseEpisodesFirst');
    logAnswer({option: 'download', quality, episode_number: String(chosen.length)});
    const hasStarted = startDownload(seriesId, chosen, describeSeries(series, language, totalEpisodes));
    choice.clear();
    if (hasStarted) toast.show('downloadStarted');
  }
  function handleSelectQuality(chosen: VideoQuality) {
    logAnswer({id: 'current_quality', option: chosen});
    dispatch(setSeriesQuality({seriesId, quality: chosen}));
  }
  function handleCheckDownload() {
    logAnswer({option: 'check_download'});
    // Who came from the library goes back to it.
    const isBelow = navigation
      .getParent()
      ?.getState()
      .routes.some(({name}) => name === Modal.DOWNLOAD_LIBRARY);
    if (isBelow) navigation.dispatch(StackActions.popTo(Modal.DOWNLOAD_LIBRARY, {place}));
    else navigation.navigate(Modal.DOWNLOAD_LIBRARY, {place});
  }

  return (
    <SheetHost>
      <SheetFocusGuard style={styles.screen}>
        <FocusBlockView blocked={!isIntroduced} style={styles.screen}>
          <Container paddingTop={0} testID="download_episodes_screen">
            <HeaderWithTitleAndBackButton
              title={t('downloadEpisodesTitle')}
              backButtonTestID="download_episodes_back_btn"
              addHeaderContainerStyles={styles.header}
              rightPart={
                <PressableScale
                  testID="download_episodes_library_btn"
                  accessibilityLabel={t('myDownloads')}
                  hitSlop={15}
                  onPress={handleCheckDownload}
                >
                  <DownloadEpisodesIcon width={styles.icon.width} color={theme.iconPrimary} />
                </PressableScale>
              }
            />
            <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
              <QualityRow quality={quality} onPress={() => qualitySheet.current?.onOpen()} />
              <CustomText
                text={t(isLoading || episodes.length > 0 ? 'downloadEpisodesHint' : 'downloadEpisodesNone')}
                type={EText.CaptionRegular}
                color={theme.textTertiary}
                addStyles={styles.hint}
              />
              {isLoading && <Loader />}
              <DownloadEpisodesGrid seriesId={seriesId} episodes={episodes} choice={choice} />
            </ScrollView>
            <ActionBar
              actions={[
                {
                  text: t(choice.selection.size > 0 ? 'deselectAll' : 'selectAll'),
                  testID: 'download_select_all_btn',
                  disabled: !choice.canChooseAny,
                  onPress: handleSelectAll,
                },
                {
                  text:
                    choice.selection.size > 0 ? `${t('download')} (${choice.selection.size})` : t('download'),
                  testID: 'download_start_btn',
                  onPress: handleDownload,
                },
              ]}
              line={free === undefined ? undefined : t('freeSpace', {size: formatBytes(free)})}
            />
          </Container>
        </FocusBlockView>
        {toast.message && <DownloadToast text={t(toast.message)} />}
      </SheetFocusGuard>
      <QualityBottomSheet
        ref={qualitySheet}
        selectedQuality={quality}
        onSelectQuality={handleSelectQuality}
      />
      <DownloadOnboardingModal visible={!isIntroduced} place={place} />
    </SheetHost>
  );
}

function createStyles(width: number) {
  const side = getContentSidePadding(width);
  return StyleSheet.create({
    screen: {flex: 1},
    header: {paddingHorizontal: side},
    icon: {width: horizontalScale(20)},
    content: {paddingHorizontal: side, paddingBottom: verticalScale(spacing.screen)},
    hint: {textAlign: 'center', marginVertical: verticalScale(spacing.medium)},
  });
}
