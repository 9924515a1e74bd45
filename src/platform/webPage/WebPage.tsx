import {type StyleProp, View, type ViewStyle} from 'react-native';
import {WebView} from 'react-native-webview';

import {isWebAddress} from './isWebAddress';
import {usePackagedPage} from './usePackagedPage';

export type WebPageProps = {
  url: string;
  /** Names the page for assistive technology. */
  title?: string;
  onLoadStart?: () => void;
  onLoadEnd?: () => void;
  style?: StyleProp<ViewStyle>;
};

/** A web page inside the app. */
export function WebPage({url, title, onLoadStart, onLoadEnd, style}: WebPageProps) {
  const {isPackaged, text} = usePackagedPage(url);
  if (isPackaged ? text === undefined : !isWebAddress(url)) return <View style={[FILL, style]} />;
  return (
    <WebView
      source={text === undefined ? {uri: url} : {html: text}}
      accessibilityLabel={title}
      onLoadStart={onLoadStart}
      onLoadEnd={onLoadEnd}
      style={style}
    />
  );
}

const FILL = {flex: 1};
