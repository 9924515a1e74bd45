import {useEffect, useRef, useState} from 'react';
import {useTranslation} from 'react-i18next';
import {StyleSheet, View} from 'react-native';

import {LeftArrowIcon} from '#/assets/icons/LeftArrowIcon';
import {RightArrowIcon} from '#/assets/icons/RightArrowIcon';
import {theme} from '#/core/theme/theme';
import {PressableScale} from '#/ui/controls/PressableScale';

const SIZE = 36;
/** Of the row's width: a card that was cut off is whole after a turn. */
const TURN = 0.8;

/** Stands beside a row in the same box. Under a mouse it shows where the row goes on, and turns it like a page. */
export function RowArrows() {
  const {t} = useTranslation();
  const anchor = useRef<View>(null);
  const [ends, setEnds] = useState({before: false, after: false});

  const getRow = () => (anchor.current as unknown as HTMLElement).previousElementSibling!;
  useEffect(() => {
    const row = getRow();
    const area = row.parentElement!;
    if (!matchMedia('(hover: hover)').matches) return undefined;
    const listening = new AbortController();
    const look = () =>
      setEnds({
        before: row.scrollLeft > 1,
        after: row.scrollLeft + row.clientWidth < row.scrollWidth - 1,
      });
    const listen = (element: Element, event: string, listener: () => void) =>
      element.addEventListener(event, listener, {signal: listening.signal, passive: true});
    listen(area, 'mouseenter', look);
    listen(row, 'scrollend', () => area.matches(':hover') && look());
    listen(area, 'mouseleave', () => setEnds({before: false, after: false}));
    return () => listening.abort();
  }, []);

  function turn(direction: 1 | -1) {
    const row = getRow();
    row.scrollBy({left: direction * row.clientWidth * TURN, behavior: 'smooth'});
  }
  // Whoever uses the keyboard moves the row with its cards.
  const button = {focusEnabled: false, style: styles.button} as const;
  return (
    <View ref={anchor} style={styles.layer}>
      {ends.before && (
        <View style={[styles.end, styles.before]}>
          <PressableScale
            {...button}
            testID="row_arrow_before"
            accessibilityLabel={t('rowBefore')}
            onPress={() => turn(-1)}
          >
            <LeftArrowIcon width={20} color={theme.iconPrimary} />
          </PressableScale>
        </View>
      )}
      {ends.after && (
        <View style={[styles.end, styles.after]}>
          <PressableScale
            {...button}
            testID="row_arrow_after"
            accessibilityLabel={t('rowAfter')}
            onPress={() => turn(1)}
          >
            <RightArrowIcon width={20} color={theme.iconPrimary} />
          </PressableScale>
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  layer: {...StyleSheet.absoluteFill, pointerEvents: 'box-none'},
  end: {position: 'absolute', top: 0, bottom: 0, justifyContent: 'center', pointerEvents: 'box-none'},
  before: {left: 8},
  after: {right: 8},
  button: {
    alignItems: 'center',
    justifyContent: 'center',
    width: SIZE,
    height: SIZE,
    borderRadius: SIZE / 2,
    borderWidth: 1,
    borderColor: theme.borderMainTertiary,
    backgroundColor: theme.modalOverlayBlack90,
  },
});
