/*
 * Frames a sub-tab's content, starting it below Home's header and labels, and logs a section_shown
 * event whenever the sub-tab gains focus.
 */
import {type ReactNode, useEffect} from 'react';
import {useIsFocused} from '@react-navigation/native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {AnalyticsModule} from '#/analytics/AnalyticsModule';
import {Container} from '#/ui/controls/Container';
import {useStyles} from '#/ui/styles/useStyles';

import {getHomeContentTop} from './homeFrame';

/** The frame of a sub-tab, below Home's header. Each visit is reported under its name. */
export function SubTabScreen({name, children}: {name: string; children: ReactNode}) {
  const paddingTop = useStyles(getHomeContentTop, useSafeAreaInsets().top);
  const isFocused = useIsFocused();
  // Depends on focus, not on mounting: a sub-tab stays mounted when left, so coming back to it
  // must log again. Losing focus runs the effect too, but logs nothing.
  useEffect(() => {
    if (isFocused) AnalyticsModule.getInstance().logEvent('section_shown', {id: name, place: name});
  }, [isFocused, name]);
  return (
    <Container paddingTop={paddingTop} backgroundColor="transparent" testID={name}>
      {children}
    </Container>
  );
}
