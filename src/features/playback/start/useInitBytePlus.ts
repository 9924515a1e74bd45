import {useEffect} from 'react';

import {videoEngine} from '#/platform/video/engine';

import {startVideoEngine} from './startVideoEngine';

/** Starts the video engine once, with the app. */
export function useInitBytePlus() {
  useEffect(() => void startVideoEngine(videoEngine), []);
}
