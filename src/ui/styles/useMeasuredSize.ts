import {useState} from 'react';
import {type LayoutChangeEvent} from 'react-native';

type MeasuredSize = {width: number; height: number};

export function useMeasuredSize() {
  const [size, setSize] = useState<MeasuredSize>();
  function onLayout({nativeEvent: {layout}}: LayoutChangeEvent) {
    const {width, height} = layout;
    setSize(old => (old?.width === width && old.height === height ? old : {width, height}));
  }
  return {size, onLayout};
}
