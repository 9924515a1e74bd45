import {useTranslation} from 'react-i18next';
import {View} from 'react-native';

import {EText} from '#/core/constants/enumerations/EText';
import {useColorTheme} from '#/core/theme/useColorTheme';
import {useStyles} from '#/ui/styles/useStyles';
import {CustomText} from '#/ui/text/CustomText';

import {MarketingConsentRow} from './MarketingConsentRow';
import {PhoneNumberInput} from './PhoneNumberInput';
import {createPhoneStyles} from './phoneStyles';
import {type usePhoneEntry} from './usePhoneEntry';

type Props = {
  entry: ReturnType<typeof usePhoneEntry>;
  isLarge: boolean;
  isSplit: boolean;
  onCountryPress: () => void;
  onSubmit: () => void;
};

const CHANNELS = [
  {key: 'whatsapp', name: 'WhatsApp'},
  {key: 'sms', name: 'SMS'},
] as const;

/** Takes the number and what may be sent to it. */
export function EnterNumberStep({entry, isLarge, isSplit, onCountryPress, onSubmit}: Props) {
  const {t} = useTranslation();
  const {theme} = useColorTheme();
  const styles = useStyles(createPhoneStyles, isLarge, isSplit);
  return (
    <View>
      <CustomText
        text={t('phoneNumber')}
        type={EText.Title4Medium}
        color={theme.textPrimary}
        addStyles={styles.label}
      />
      <PhoneNumberInput
        country={entry.country}
        dialDigits={entry.dialDigits}
        nationalText={entry.nationalText}
        hasError={entry.hasError}
        isLarge={isLarge}
        onCountryPress={onCountryPress}
        onChangeDialCode={entry.changeDialCode}
        onChangeNationalText={entry.changeNationalText}
        onSubmit={onSubmit}
      />
      <CustomText
        text={t('phoneLegalText')}
        type={EText.CaptionRegular}
        color={theme.textInactiveGray}
        addStyles={styles.legal}
      />
      <View style={styles.consents}>
        {CHANNELS.map(({key, name}) => (
          <MarketingConsentRow
            key={key}
            channel={name}
            isChecked={entry.consents[key]}
            testID={`enter_phone_${key}_consent`}
            onToggle={() => entry.toggleConsent(key)}
          />
        ))}
      </View>
    </View>
  );
}
