import {useTranslation} from 'react-i18next';
import {StyleSheet} from 'react-native';

import {CheckThinIcon} from '#/assets/icons/CheckThinIcon';
import {EText} from '#/core/constants/enumerations/EText';
import {type EpisodeListEntry} from '#/core/records/EpisodeRecord';
import {useColorTheme} from '#/core/theme/useColorTheme';
import {ActiveEpisodeModalIndicator} from '#/features/playback/presentation/ActiveEpisodeModalIndicator';
import {PressableScale} from '#/ui/controls/PressableScale';
import {radii} from '#/ui/styles/spacing';
import {CustomText} from '#/ui/text/CustomText';

type Props = {
  entry: EpisodeListEntry;
  index: number;
  size: number;
  state: 'playing' | 'watched' | 'open' | 'notYet';
  onPress: () => void;
};

export function EpisodeTile({entry, index, size, state, onPress}: Props) {
  const {t} = useTranslation();
  const {theme} = useColorTheme();
  const isPlaying = state === 'playing';
  const testID = `episodes_item_${index}`;
  return (
    <PressableScale
      testID={testID}
      accessibilityLabel={testID}
      accessibilityState={{selected: isPlaying}}
      focusRingRadius={radii.small}
      style={[
        styles.tile,
        {width: size, height: size},
        state === 'watched' && styles.watched,
        isPlaying && {
          backgroundColor: theme.bgAccent,
          borderColor: theme.textAccentLightBluePurple,
          borderWidth: 2,
        },
      ]}
      onPress={onPress}
    >
      {isPlaying ? (
        <ActiveEpisodeModalIndicator size={size} />
      ) : (
        <CustomText
          text={entry.position > 0 ? entry.position : t('trailer')}
          type={EText.Title4SemiBoldSecondary}
          color={state === 'notYet' ? theme.textQuarternary : theme.textOnColor}
          numberOfLines={1}
          adjustsFontSizeToFit
          minimumFontScale={0.6}
        />
      )}
      {state === 'watched' && <CheckThinIcon width={12} color={theme.textAccentLightBluePurple} />}
    </PressableScale>
  );
}

const styles = StyleSheet.create({
  tile: {
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 4,
    borderRadius: radii.small,
    backgroundColor: 'rgba(255, 255, 255, 0.08)',
  },
  watched: {backgroundColor: 'rgba(78, 69, 255, 0.28)'},
});
