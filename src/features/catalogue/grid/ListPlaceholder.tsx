import {type ReactNode, useEffect, useState} from 'react';
import {useTranslation} from 'react-i18next';
import {StyleSheet, View} from 'react-native';

import {WifiOffIcon} from '#/assets/icons/WifiOffIcon';
import {EText} from '#/core/constants/enumerations/EText';
import {horizontalScale, verticalScale} from '#/core/scaling/scaling';
import {useAppSelector} from '#/core/store/hooks';
import {theme} from '#/core/theme/theme';
import {clock} from '#/platform/clock/clock';
import {selectorNetworkAvailable} from '#/state/app/appSelectors';
import {type TranslationKey} from '#/translations/TranslationKey';
import {useDimensions} from '#/ui/dimensions/DimensionsContext';
import {useStyles} from '#/ui/styles/useStyles';
import {CustomText} from '#/ui/text/CustomText';

const PATIENCE = 10_000;

type Props = {offlineText?: TranslationKey; children: ReactNode};

/** In place of a list that is empty: its skeleton, until nobody would believe it. The list comes by itself. */
export function ListPlaceholder({offlineText = 'listOfflineText', children}: Props) {
  const {t} = useTranslation();
  const styles = useStyles(createStyles, useDimensions().height);
  const isOnline = useAppSelector(selectorNetworkAvailable);
  const [isLate, setIsLate] = useState(false);
  useEffect(() => clock.after(PATIENCE, () => setIsLate(true)), []);
  if (isOnline && !isLate) return children;
  return (
    <View style={styles.message}>
      {!isOnline && <WifiOffIcon width={40} color={theme.iconTertiary} />}
      <CustomText
        text={t(isOnline ? 'homeEmptyText' : offlineText)}
        type={EText.TextSemiBold}
        color={theme.textGray80}
        addStyles={styles.text}
      />
    </View>
  );
}

const createStyles = (windowHeight: number) =>
  StyleSheet.create({
    message: {alignItems: 'center', gap: verticalScale(16), paddingVertical: windowHeight * 0.1},
    text: {maxWidth: horizontalScale(260), textAlign: 'center'},
  });
