import {type RootState} from '#/core/store/RootState';

/** Read anew with each change of the state and after each action. */
type Read<Value> = (state: RootState) => Value;

type Label = string | Read<string>;

/** One line of the testers' menu. What `id` names is found by tests as `cheats_<id>`. */
export type CheatsRow = {id: string} & (
  | {kind: 'text'; label: Label}
  | {kind: 'button'; label: Label; action: (menu: {close: () => void}) => unknown}
  | {kind: 'switch'; label: string; value: Read<boolean>; action: (isOn: boolean) => unknown}
  /** A text field: the left button takes what was typed, the right one stands alone. */
  | {
      kind: 'input';
      label: string;
      value: Read<string>;
      buttons: readonly [string, string];
      actions: readonly [(text: string) => unknown, () => unknown];
    }
);
