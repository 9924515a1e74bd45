import {StatusBar} from 'react-native';

export const systemBars = {
  setStatusBarHidden: (isHidden: boolean) => StatusBar.setHidden(isHidden, 'fade'),
};
