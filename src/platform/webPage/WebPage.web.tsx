import {type SyntheticEvent, useEffect, useEffectEvent} from 'react';
import {StyleSheet, View} from 'react-native';

import {ESCAPE_EXIT_EVENT} from '../back/escapeStack';
import {deviceEvents} from '../deviceEvents/deviceEvents';
import {isWebAddress} from './isWebAddress';
import {usePackagedPage} from './usePackagedPage';
import type {WebPageProps} from './WebPage';

export function WebPage({url, title, onLoadStart, onLoadEnd, style}: WebPageProps) {
  const {isPackaged, text} = usePackagedPage(url);
  const reportStart = useEffectEvent(() => onLoadStart?.());
  useEffect(() => reportStart(), [url]);

  function handleLoad({currentTarget}: SyntheticEvent<HTMLIFrameElement>) {
    currentTarget.contentDocument?.addEventListener('keyup', passOnEscape);
    onLoadEnd?.();
  }
  const frame = {title, onLoad: handleLoad};
  return (
    <View style={[styles.page, style]}>
      {text !== undefined && (
        <iframe {...frame} style={FRAME_STYLE} srcDoc={text} sandbox="allow-same-origin" />
      )}
      {!isPackaged && isWebAddress(url) && <iframe {...frame} style={WEB_FRAME_STYLE} src={url} />}
    </View>
  );
}

/** A frame keeps its keys to itself; that of a packaged page can be read. */
function passOnEscape({key}: KeyboardEvent) {
  if (key === 'Escape') deviceEvents.emit(ESCAPE_EXIT_EVENT);
}

const FRAME_STYLE = {flex: 1, border: 0};
/** Pages of others may count on the white that browsers lay under them. */
const WEB_FRAME_STYLE = {...FRAME_STYLE, backgroundColor: 'white'};
const styles = StyleSheet.create({page: {flex: 1}});
