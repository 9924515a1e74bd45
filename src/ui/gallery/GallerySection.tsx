import {type ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';

import {EText} from '#/core/constants/enumerations/EText';
import {theme} from '#/core/theme/theme';
import {CustomText} from '#/ui/text/CustomText';

/** A heading and whatever it announces, in rows that wrap. */
export const GallerySection = ({title, children}: {title: string; children: ReactNode}) => (
  <View style={styles.section}>
    <CustomText text={title} type={EText.Title3Bold} color={theme.textPrimary} />
    <View style={styles.content}>{children}</View>
  </View>
);

const styles = StyleSheet.create({
  section: {gap: 16, paddingVertical: 20},
  content: {flexDirection: 'row', flexWrap: 'wrap', alignItems: 'flex-start', gap: 16},
});
