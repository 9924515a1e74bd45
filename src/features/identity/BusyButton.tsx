import {type ComponentProps} from 'react';
import {ActivityIndicator} from 'react-native';

import {useColorTheme} from '#/core/theme/useColorTheme';
import {Button} from '#/ui/controls/Button';

/** Shows that what it started is under way. */
export function BusyButton({isBusy, ...props}: ComponentProps<typeof Button> & {isBusy: boolean}) {
  const {theme} = useColorTheme();
  return (
    <Button
      {...props}
      icon={isBusy ? <ActivityIndicator size="small" color={theme.textOnColor} /> : props.icon}
      accessibilityState={{busy: isBusy, disabled: Boolean(props.disabled)}}
    />
  );
}
