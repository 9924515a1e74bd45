import {useEffect, useState} from 'react';
import {StyleSheet, View} from 'react-native';

import {clock} from '#/platform/clock/clock';
import {touchTarget} from '#/ui/controls/touchTarget';
import {durations} from '#/ui/motion/motion';

type Props = {
  isThere: boolean;
  /** What a viewer needs to notice it, in ms. */
  notice?: number;
};

/** Lies over what takes another's place until the viewer can have seen it: what is tapped before was meant for the other. */
export function ArrivalShield({isThere, notice = durations.standard}: Props) {
  const [hasBeenSeen, setHasBeenSeen] = useState(false);
  useEffect(() => {
    if (!isThere) return undefined;
    let cancel = () => {};
    // A busy device draws late: the second frame is asked for when the first one is on its way to the viewer.
    let frame = requestAnimationFrame(() => {
      frame = requestAnimationFrame(() => {
        cancel = clock.after(notice, () => setHasBeenSeen(true));
      });
    });
    return () => {
      cancelAnimationFrame(frame);
      cancel();
      setHasBeenSeen(false);
    };
  }, [isThere, notice]);
  return !hasBeenSeen && <View style={styles.shield} />;
}

// Android heeds the order of views further down as well.
const styles = StyleSheet.create({shield: {...StyleSheet.absoluteFill, ...touchTarget, zIndex: 1000}});
