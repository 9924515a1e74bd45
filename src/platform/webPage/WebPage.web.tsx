import {useEffect, useEffectEvent} from 'react';
import {StyleSheet, View} from 'react-native';

import type {WebPageProps} from './WebPage';

export function WebPage({url, title, onLoadStart, onLoadEnd, style}: WebPageProps) {
  const reportStart = useEffectEvent(() => onLoadStart?.());
  useEffect(() => reportStart(), [url]);
  // Only a page may load here: "javascript:" would run as the app itself.
  const isPage = /^https?:/.test(URL.parse(url, location.href)?.protocol ?? '');
  return (
    <View style={[styles.page, style]}>
      {isPage && <iframe src={url} title={title} onLoad={onLoadEnd} style={FRAME_STYLE} />}
    </View>
  );
}

const FRAME_STYLE = {flex: 1, border: 0, backgroundColor: 'white'};
const styles = StyleSheet.create({page: {flex: 1}});
