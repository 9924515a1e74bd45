import {useTranslation} from 'react-i18next';
import {StyleSheet, View} from 'react-native';

import {EText} from '#/core/constants/enumerations/EText';
import {horizontalScale, verticalScale} from '#/core/scaling/scaling';
import {Navigation} from '#/navigation/Navigation';
import {Modal} from '#/navigation/Navigators';
import {useStyles} from '#/ui/styles/useStyles';

import {TextLink} from './TextLink';

export function PolicyLinks() {
  const {t} = useTranslation();
  const styles = useStyles(createStyles);
  return (
    <View style={styles.row}>
      <TextLink
        text={t('termsOfUse')}
        type={EText.CaptionRegular}
        testID="sign_in_terms_btn"
        onPress={() => Navigation.navigate({routeName: Modal.TERMS})}
      />
      <TextLink
        text={t('privacyPolicy')}
        type={EText.CaptionRegular}
        testID="sign_in_privacy_btn"
        onPress={() => Navigation.navigate({routeName: Modal.PRIVACY})}
      />
    </View>
  );
}

const createStyles = () =>
  StyleSheet.create({
    row: {
      flexDirection: 'row',
      flexWrap: 'wrap',
      justifyContent: 'center',
      columnGap: horizontalScale(24),
      rowGap: verticalScale(8),
    },
  });
