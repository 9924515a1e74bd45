import {type StyleProp, type ViewStyle} from 'react-native';
import {WebView} from 'react-native-webview';

export type WebPageProps = {
  url: string;
  /** Names the page for assistive technology. */
  title?: string;
  onLoadStart?: () => void;
  onLoadEnd?: () => void;
  style?: StyleProp<ViewStyle>;
};

/** A web page inside the app. */
export const WebPage = ({url, title, onLoadStart, onLoadEnd, style}: WebPageProps) => (
  <WebView
    source={{uri: url}}
    accessibilityLabel={title}
    onLoadStart={onLoadStart}
    onLoadEnd={onLoadEnd}
    style={style}
  />
);
