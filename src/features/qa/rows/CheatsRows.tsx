import {useReducer} from 'react';

import {EText} from '#/core/constants/enumerations/EText';
import {useAppSelector} from '#/core/store/hooks';
import {useColorTheme} from '#/core/theme/useColorTheme';
import {CustomText} from '#/ui/text/CustomText';

import {CheatsModalButton} from './CheatsModalButton';
import {CheatsModalInput} from './CheatsModalInput';
import {type CheatsRow} from './CheatsRow';
import {CheatsSwitchRow} from './CheatsSwitchRow';

type Props = {
  rows: readonly CheatsRow[];
  /** Closes the menu, for rows that lead to a screen. */
  onClose?: () => void;
};

/** Draws rows and carries out what they say. */
export function CheatsRows({rows, onClose = () => {}}: Props) {
  'use no memo';
  const [, redraw] = useReducer((turn: number) => turn + 1, 0);
  return rows.map(row => <Row key={row.id} row={row} onClose={onClose} onActed={redraw} />);
}

type RowProps = {row: CheatsRow; onClose: () => void; onActed: () => void};

function Row({row, onClose, onActed}: RowProps) {
  // What a row reads may lie outside the store: each drawing has to read it again.
  'use no memo';
  const {theme} = useColorTheme();
  const label = useAppSelector(state => (typeof row.label === 'string' ? row.label : row.label(state)));
  const value = useAppSelector(state => ('value' in row ? row.value(state) : undefined));
  const testID = `cheats_${row.id}`;
  const act = async (result: unknown) => {
    await result;
    onActed();
  };
  switch (row.kind) {
    case 'text':
      return <CustomText text={label} type={EText.TextMedium} color={theme.textSecondary} testID={testID} />;
    case 'button':
      return (
        <CheatsModalButton
          text={label}
          testID={testID}
          onPress={() => void act(row.action({close: onClose}))}
        />
      );
    case 'switch':
      return (
        <CheatsSwitchRow
          label={label}
          value={value === true}
          testID={testID}
          onValueChange={isOn => void act(row.action(isOn))}
        />
      );
    case 'input':
      return (
        <CheatsModalInput
          type={row.id}
          placeholder={`${label}: ${value}`}
          leftButtonText={row.buttons[0]}
          rightButtonText={row.buttons[1]}
          onLeftButtonPress={(_, text) => void act(row.actions[0](text))}
          onRightButtonPress={() => void act(row.actions[1]())}
        />
      );
  }
}
