import {useTranslation} from 'react-i18next';
import {StyleSheet, View} from 'react-native';

import {isSynopsisEnabled} from '#/analytics/remoteConfig/remoteConfigGetters';
import {RightArrowIcon} from '#/assets/icons/RightArrowIcon';
import {EText} from '#/core/constants/enumerations/EText';
import {type EpisodeRecord} from '#/core/records/EpisodeRecord';
import {type SeriesRecord} from '#/core/records/SeriesRecord';
import {horizontalScale, verticalScale} from '#/core/scaling/scaling';
import {useAppSelector} from '#/core/store/hooks';
import {useColorTheme} from '#/core/theme/useColorTheme';
import {selectorIsRemoteConfigInit} from '#/state/app/appSelectors';
import {selectorLanguage} from '#/state/language/languageSelectors';
import {PressableScale} from '#/ui/controls/PressableScale';
import {useStyles} from '#/ui/styles/useStyles';
import {CustomText} from '#/ui/text/CustomText';

import {openEpisodesSheet} from '../sheets/openEpisodesSheet';
import {iconShadow} from './iconShadow';
import {textShadow} from './textShadow';

type Props = {video: EpisodeRecord; series: SeriesRecord; isPlain?: boolean};

/** What plays. With a synopsis to read, the series' name leads there. */
export function EpisodeTitles({video, series, isPlain = false}: Props) {
  const {t} = useTranslation();
  const {theme} = useColorTheme();
  const styles = useStyles(createStyles);
  const hasSynopsis = useAppSelector(selectorIsRemoteConfigInit) && isSynopsisEnabled() && !isPlain;
  const language = useAppSelector(selectorLanguage) || 'en';
  const seriesName = series.localization?.[language]?.name || series.name;

  if (!hasSynopsis)
    return (
      <View style={styles.full}>
        <CustomText
          testID="player_episode_label"
          text={video.title}
          type={EText.Title1Bold}
          color={theme.textPlayerPrimary}
          addStyles={textShadow}
        />
        <CustomText
          testID="player_series_name"
          text={seriesName}
          type={EText.Caption2Medium}
          color={theme.textPlayerTertiary}
          numberOfLines={1}
          addStyles={textShadow}
        />
      </View>
    );
  return (
    <View style={styles.compact}>
      <CustomText
        testID="player_episode_label"
        text={video.position > 0 ? t('episodeNumber', {0: video.position}) : video.title}
        type={EText.Title3Bold}
        color={theme.textOnColor}
        numberOfLines={1}
        addStyles={textShadow}
      />
      <PressableScale
        testID="player_series_name_btn"
        accessibilityLabel={seriesName}
        hitSlop={10}
        style={styles.name}
        onPress={() => openEpisodesSheet('description')}
      >
        <CustomText
          testID="player_series_name"
          text={seriesName}
          type={EText.SubHeadRegular}
          color={theme.textOnColor}
          numberOfLines={1}
          addStyles={[textShadow, styles.shrinking]}
        />
        <View style={iconShadow}>
          <RightArrowIcon width={styles.arrow.width} color={theme.iconOnColor} />
        </View>
      </PressableScale>
    </View>
  );
}

const createStyles = () =>
  StyleSheet.create({
    full: {flex: 1, pointerEvents: 'none'},
    compact: {flex: 1, maxWidth: horizontalScale(264), marginRight: 'auto', pointerEvents: 'box-none'},
    name: {
      flexDirection: 'row',
      alignItems: 'center',
      alignSelf: 'flex-start',
      gap: horizontalScale(2),
      maxWidth: '100%',
      marginTop: verticalScale(8),
    },
    shrinking: {flexShrink: 1},
    arrow: {width: horizontalScale(12)},
  });
