import {type ComponentProps} from 'react';
import {useTranslation} from 'react-i18next';
import {type DimensionValue} from 'react-native';

import {SavedActiveIcon} from '#/assets/icons/SavedActiveIcon';
import {SavedInactiveIcon} from '#/assets/icons/SavedInactiveIcon';
import {useColorTheme} from '#/core/theme/useColorTheme';
import {Button} from '#/ui/controls/Button';

import {type MyListToggle, useMyListToggle} from './useMyListToggle';

type Props = MyListToggle &
  Pick<
    ComponentProps<typeof Button>,
    'accessibilityLabel' | 'addStyles' | 'btnColor' | 'disabled' | 'testID' | 'textColor' | 'type'
  > & {
    /** Called first. */
    onPress?: () => void;
    width?: DimensionValue;
    height?: number;
    iconWidth?: number;
    /** While the series isn't on My List, and while it is. */
    btnText?: string;
    btnActiveText?: string;
  };

/** The text button for My List. */
export function SaveToMyListButton({
  videoId,
  seriesName,
  option,
  place,
  onPress,
  width = 138,
  height = 48,
  iconWidth = 24,
  btnText,
  btnActiveText,
  btnColor,
  ...buttonProps
}: Props) {
  const {t} = useTranslation();
  const {theme} = useColorTheme();
  const {isSaved, toggle} = useMyListToggle({videoId, seriesName, option, place});
  const Icon = isSaved ? SavedActiveIcon : SavedInactiveIcon;
  return (
    <Button
      {...buttonProps}
      text={(isSaved ? btnActiveText : btnText) ?? t('myList')}
      btnColor={btnColor ?? theme.btnSecondary}
      sizes={{width, height}}
      icon={<Icon width={iconWidth} height={24} />}
      accessibilityState={{selected: isSaved}}
      onPress={() => {
        onPress?.();
        toggle();
      }}
    />
  );
}
