import {NativeModules} from 'react-native';

type RotationDrawGate = {reportLayout(width: number, height: number): void};

const gate = NativeModules.RotationDrawGate as RotationDrawGate | undefined;

/** The native layer holds a rotation's frames back until the app has drawn the new size. */
export const reportRotationLayout = (width: number, height: number) => gate?.reportLayout(width, height);
