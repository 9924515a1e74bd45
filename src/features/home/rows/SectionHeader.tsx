import {StyleSheet} from 'react-native';

import {EText} from '#/core/constants/enumerations/EText';
import {fontSize, horizontalScale, verticalScale} from '#/core/scaling/scaling';
import {useColorTheme} from '#/core/theme/useColorTheme';
import {useStyles} from '#/ui/styles/useStyles';
import {CustomText} from '#/ui/text/CustomText';

import {useHomeLook} from '../frame/useHomeLook';
import {HomeSectionTitle} from './HomeSectionTitle';

/** A section's title in the look that Home has. */
export function SectionHeader({title}: {title: string}) {
  const {isRefresh} = useHomeLook();
  const {theme} = useColorTheme();
  const styles = useStyles(createStyles);
  if (isRefresh) return <HomeSectionTitle title={title} />;
  return (
    <CustomText
      role="heading"
      text={title}
      type={EText.Title2Bold}
      color={theme.textPrimary}
      numberOfLines={1}
      addStyles={styles.title}
    />
  );
}

const createStyles = () =>
  StyleSheet.create({
    title: {
      marginTop: verticalScale(16),
      marginBottom: verticalScale(10),
      marginHorizontal: horizontalScale(16),
      lineHeight: fontSize(28),
    },
  });
