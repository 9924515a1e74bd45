import {type Ref, useImperativeHandle, useLayoutEffect, useRef} from 'react';
import {View, type ViewProps} from 'react-native';

type Props = ViewProps & {ref?: Ref<View>; index: number};

/**
 * Keeps a list's cells in their order for Tab and screen readers, which go by the document. The list gives cells that
 * have left the window to the next items, wherever they stand.
 */
export function ListCell({ref, index, ...viewProps}: Props) {
  const view = useRef<View>(null);
  useImperativeHandle(ref, () => view.current!);
  useLayoutEffect(() => {
    const cell = view.current as unknown as HTMLElement;
    const cells = [...cell.parentElement!.children] as HTMLElement[];
    // Cells that are still to move stand where their old index belongs.
    const next = cells.find(other => other !== cell && Number(other.dataset.index) > index) ?? null;
    cell.dataset.index = String(index);
    if (cell.nextElementSibling !== next) cell.parentElement!.insertBefore(cell, next);
  }, [index]);
  return <View {...viewProps} ref={view} />;
}
