import {type ComponentType, type Ref, useImperativeHandle, useRef} from 'react';

import {type ModalHandle} from '#/ui/sheets/ModalHandle';
import {type SheetEvents} from '#/ui/sheets/useSheetLife';

import {PlayerSheet} from '../frame/PlayerSheet';
import {OptionRow} from './OptionRow';

export type ChoiceSheetHandle = {onOpen: () => void; onClose: () => void};

export type ChoiceSheetProps<Key extends string> = Pick<SheetEvents, 'onShown' | 'onClosing' | 'onLeave'> & {
  ref: Ref<ChoiceSheetHandle>;
  selectedKey: string;
  onSelect: (key: Key) => void;
  /** The viewer closed the sheet without choosing. */
  onUserClose?: () => void;
  /** After every closing. */
  onDismiss?: () => void;
  /** For wide windows: the sheet is a card of this width at most. */
  maxWidth?: number;
};

export type ChoiceHeaderProps = {
  title: string;
  testIDPrefix: string;
  /** The card brings its own space above. */
  isCard: boolean;
  onClose: () => void;
};

type Props<Key extends string> = ChoiceSheetProps<Key> & {
  options: readonly {key: Key; title: string}[];
  title: string;
  /** Starts the test ids of the rows and of the close button. */
  testIDPrefix: string;
  Header: ComponentType<ChoiceHeaderProps>;
};

/** A short list of options. Choosing one closes it. */
export function ChoiceSheet<Key extends string>({
  ref,
  options,
  selectedKey,
  title,
  testIDPrefix,
  Header,
  onSelect,
  onUserClose,
  onDismiss,
  onLeave,
  maxWidth,
  ...events
}: Props<Key>) {
  const sheet = useRef<ModalHandle>(null);
  const hasChosen = useRef(false);
  const close = () => sheet.current?.dismiss();
  useImperativeHandle(ref, () => ({onOpen: () => sheet.current?.present(), onClose: close}));

  function choose(key: Key) {
    onSelect(key);
    hasChosen.current = true;
    close();
  }
  function handleDismiss() {
    if (!hasChosen.current) onUserClose?.();
    hasChosen.current = false;
    onDismiss?.();
  }
  return (
    <PlayerSheet
      {...events}
      ref={sheet}
      title={title}
      maxWidth={maxWidth}
      // The picture shows the change.
      backdropOpacity={0}
      header={
        <Header
          title={title}
          testIDPrefix={testIDPrefix}
          isCard={Boolean(maxWidth)}
          onClose={onLeave ?? close}
        />
      }
      onDismiss={handleDismiss}
      onLeave={onLeave}
    >
      {options.map(option => (
        <OptionRow
          key={option.key}
          title={option.title}
          isSelected={option.key === selectedKey}
          testID={`${testIDPrefix}_option_${option.key}`}
          onPress={() => choose(option.key)}
        />
      ))}
    </PlayerSheet>
  );
}
