import {useEffect, useState} from 'react';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {ONE_SECOND_IN_MS} from '#/core/constants/time';
import {useColorTheme} from '#/core/theme/useColorTheme';
import {type ModalParams} from '#/navigation/RouteParams';
import {clock} from '#/platform/clock/clock';
import {isWebAddress} from '#/platform/webPage/isWebAddress';
import {WebPage} from '#/platform/webPage/WebPage';
import {Container} from '#/ui/controls/Container';
import {Loader} from '#/ui/controls/Loader';
import {HeaderImageGradient} from '#/ui/media/HeaderImageGradient';

import {PageHeader} from './PageHeader';

const LONGEST_SPINNER_MS = 2 * ONE_SECOND_IN_MS;

/** Any web page inside the app. What isn't one leaves the header alone. */
export function WebViewScreen({route}: {route: {params: ModalParams['WEB_VIEW_SCREEN']}}) {
  const {uri, title, callback, isCallbackDelayed = false} = route.params;
  const {theme} = useColorTheme();
  const {bottom} = useSafeAreaInsets();
  const [isLoading, setIsLoading] = useState(false);

  useEffect(
    () => (isLoading ? clock.after(LONGEST_SPINNER_MS, () => setIsLoading(false)) : undefined),
    [isLoading],
  );
  useEffect(
    () => () => {
      if (callback && isCallbackDelayed) clock.after(ONE_SECOND_IN_MS, callback);
      else callback?.();
    },
    [callback, isCallbackDelayed],
  );
  return (
    <Container testID="web_view_screen">
      <HeaderImageGradient />
      <PageHeader title={title} color={theme.textOnColor} closeTestID="webview_close_btn" />
      {uri && isWebAddress(uri) && (
        <WebPage
          url={uri}
          title={title}
          onLoadStart={() => setIsLoading(true)}
          onLoadEnd={() => setIsLoading(false)}
          style={{flex: 1, marginBottom: bottom}}
        />
      )}
      {isLoading && <Loader bgColor="transparent" />}
    </Container>
  );
}
