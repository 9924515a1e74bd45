import Toast from 'react-native-toast-message';

import {appLaunchParamsUtils} from '#/core/launchParameters/appLaunchParamsUtils';

let isApplied = false;

/** Lets every toast stay as long as a test wants, whatever its caller asks for. */
export function applyToastVisibilityOverride() {
  const visibilityTime = appLaunchParamsUtils.toastVisibilityTimeMs;
  if (isApplied || visibilityTime === null) return;
  isApplied = true;
  const {show} = Toast;
  Toast.show = toast => show({...toast, visibilityTime});
}
