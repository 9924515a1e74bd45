/*
 * Shows one suggested series with its localized texts and episode count. The row and its button
 * share one handler, which opens the screen for choosing episodes; no download starts here.
 * Offline the row stays readable but loses both the button and its press action.
 */
import {useTranslation} from 'react-i18next';
import {StyleSheet, View} from 'react-native';

import {DownloadCloudIcon} from '#/assets/icons/DownloadCloudIcon';
import {EText} from '#/core/constants/enumerations/EText';
import {type SeriesRecord} from '#/core/records/SeriesRecord';
import {useAppSelector} from '#/core/store/hooks';
import {theme} from '#/core/theme/theme';
import {useSeriesTotalEpisodes} from '#/features/catalogue/teaser/useSeriesTotalEpisodes';
import {Navigation} from '#/navigation/Navigation';
import {Series} from '#/navigation/Navigators';
import {selectorNetworkAvailable} from '#/state/app/appSelectors';
import {localizeSeries} from '#/state/catalogue/localizeSeries';
import {selectorLanguage} from '#/state/language/languageSelectors';
import {Button} from '#/ui/controls/Button';
import {radii} from '#/ui/styles/spacing';

import {DownloadRow} from '../frame/DownloadRow';

export function RecommendedDownloadRow({series, index}: {series: SeriesRecord; index: number}) {
  const {t} = useTranslation();
  const isOnline = useAppSelector(selectorNetworkAvailable);
  // `||` also replaces an empty string, which `??` would let through.
  const language = useAppSelector(selectorLanguage) || 'en';
  const {name, description = '', coverUrl} = localizeSeries(series, language);
  // Passes on the record as it was fetched, not the localized texts above.
  const open = () =>
    Navigation.navigate({
      routeName: Series.ROOT,
      params: {screen: Series.DOWNLOAD_EPISODES, params: {series}},
    });
  // `useSeriesTotalEpisodes` is a hook called inside the JSX, so it has to run on every render: an
  // early return above it, or moving it behind `isOnline &&`, would break React's order of hooks.
  return (
    <DownloadRow
      testID={`recommended_download_row_${index}`}
      nameTestID={`recommended_download_name_${index}`}
      descriptionTestID={`recommended_download_desc_${index}`}
      name={name}
      description={description}
      coverUrl={coverUrl}
      episodeCount={useSeriesTotalEpisodes(series)}
      onPress={isOnline ? open : undefined}
    >
      {isOnline && (
        <View style={styles.end}>
          <Button
            text={t('download')}
            type={EText.SubHeadBold}
            icon={<DownloadCloudIcon width={16} color={theme.iconOnColor} />}
            sizes={{height: 33}}
            addStyles={styles.button}
            testID={`recommended_download_btn_${index}`}
            onPress={open}
          />
        </View>
      )}
    </DownloadRow>
  );
}

/**
 * `flex-end` keeps the button at its own width at the end of the row.
 */
const styles = StyleSheet.create({end: {alignItems: 'flex-end'}, button: {borderRadius: radii.medium}});
