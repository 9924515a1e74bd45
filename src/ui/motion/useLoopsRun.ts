import {useReducedMotion} from 'react-native-reanimated';

import {appLaunchParamsUtils} from '#/core/launchParameters/appLaunchParamsUtils';

/** Whether decoration may move by itself. Where it may not, it shows a still state. */
export const useLoopsRun = () =>
  !useReducedMotion() && appLaunchParamsUtils.disableLoopingAnimations !== true;
