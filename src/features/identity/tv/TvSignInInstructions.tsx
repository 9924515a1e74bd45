import {Trans, useTranslation} from 'react-i18next';
import {StyleSheet, View} from 'react-native';

import {EFont} from '#/core/constants/enumerations/EFont';
import {EText} from '#/core/constants/enumerations/EText';
import {CONTROL_MAX_WIDTH} from '#/core/scaling/layoutConstants';
import {horizontalScale, moderateScale, verticalScale} from '#/core/scaling/scaling';
import {useColorTheme} from '#/core/theme/useColorTheme';
import {ViewWithInnerBorder} from '#/ui/effects/ViewWithInnerBorder';
import {useStyles} from '#/ui/styles/useStyles';
import {CustomText} from '#/ui/text/CustomText';

const STEPS = [1, 2, 3, 4, 5] as const;

/** How the viewer finds the code on the TV. */
export function TvSignInInstructions() {
  const {t} = useTranslation();
  const {theme} = useColorTheme();
  const styles = useStyles(createStyles);
  return (
    <ViewWithInnerBorder
      borderColor={theme.borderMainTertiary}
      borderRadius={styles.card.borderRadius}
      style={styles.card}
    >
      <CustomText
        text={t('signInToLumvexaOnYourTv')}
        type={EText.Title3Bold}
        color={theme.textAccentSecondary}
      />
      {STEPS.map(step => (
        <View key={step} style={styles.step}>
          <CustomText
            text={t(`tvSignInStep${step}Title`)}
            type={EText.SubHeadRegular}
            font={EFont.Caption5SemiBold}
            color={theme.textPrimary}
          />
          <View style={styles.body}>
            <CustomText text="•" type={EText.SubHeadRegular} color={theme.textInactiveGray} />
            <CustomText
              type={EText.SubHeadRegular}
              color={theme.textInactiveGray}
              addStyles={styles.bodyText}
            >
              <Trans
                i18nKey={`tvSignInStep${step}Body`}
                components={[
                  <CustomText
                    key="emphasis"
                    type={EText.SubHeadRegular}
                    font={EFont.Caption5Bold}
                    color={theme.textPrimary}
                  />,
                ]}
              />
            </CustomText>
          </View>
        </View>
      ))}
    </ViewWithInnerBorder>
  );
}

const createStyles = () =>
  StyleSheet.create({
    card: {
      width: '100%',
      maxWidth: CONTROL_MAX_WIDTH,
      alignSelf: 'center',
      gap: verticalScale(12),
      padding: horizontalScale(20),
      borderRadius: moderateScale(16),
      backgroundColor: 'rgba(28, 21, 89, 0.35)',
    },
    step: {gap: verticalScale(2)},
    body: {flexDirection: 'row', gap: horizontalScale(8)},
    bodyText: {flex: 1},
  });
