import {useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {CrossIcon} from '#/assets/icons/CrossIcon';
import {horizontalScale} from '#/core/scaling/scaling';
import {useColorTheme} from '#/core/theme/useColorTheme';
import {WebPage} from '#/platform/webPage/WebPage';
import {Loader} from '#/ui/controls/Loader';
import {PressableScale} from '#/ui/controls/PressableScale';
import {spacing} from '#/ui/styles/spacing';

type Props = {url: string; title: string; closeLabel: string; onClose: () => void};

/** One of the documents, over the question about them. */
export function LegalDocumentView({url, title, closeLabel, onClose}: Props) {
  const {theme} = useColorTheme();
  const insets = useSafeAreaInsets();
  const [isLoading, setIsLoading] = useState(true);
  return (
    <View
      testID="updated_terms_document"
      style={[
        StyleSheet.absoluteFill,
        {backgroundColor: theme.bgWhite, paddingTop: insets.top, paddingBottom: insets.bottom},
      ]}
    >
      <PressableScale
        testID="updated_terms_document_close_btn"
        accessibilityLabel={closeLabel}
        hitSlop={12}
        focusRingColor={theme.textInverse}
        style={styles.cross}
        onPress={onClose}
      >
        <CrossIcon color={theme.textInverse} />
      </PressableScale>
      <WebPage url={url} title={title} style={styles.page} onLoadEnd={() => setIsLoading(false)} />
      {isLoading && <Loader bgColor="transparent" />}
    </View>
  );
}

const styles = StyleSheet.create({
  cross: {alignSelf: 'flex-start', margin: horizontalScale(spacing.screen)},
  page: {flex: 1},
});
