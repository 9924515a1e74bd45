import {Alert} from 'react-native';

import {clockControls} from '../clock/clock';
import {showSystemAlert} from './systemAlert';

test('a press that comes before the viewer can have read the question answers nothing', async () => {
  const alert = jest.spyOn(Alert, 'alert').mockImplementation(() => {});
  const answered = jest.fn();
  const buttons = [{text: 'Cancel', style: 'cancel'}, {text: 'Sign out'}] as const;
  void showSystemAlert({title: 'Sign out?', buttons}).then(answered);
  const shown = () => alert.mock.lastCall!;
  shown()[2]![1]!.onPress!();
  shown()[3]!.onDismiss!();
  await clockControls.advance(1_000);
  expect(alert).toHaveBeenCalledTimes(3);
  expect(answered).not.toHaveBeenCalled();
  shown()[2]![1]!.onPress!();
  await clockControls.advance(0);
  expect(answered).toHaveBeenCalledWith(1);
});
