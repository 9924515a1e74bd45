import {useState} from 'react';
import {useTranslation} from 'react-i18next';
import {Pressable} from 'react-native';

import {EFont} from '#/core/constants/enumerations/EFont';
import {EText} from '#/core/constants/enumerations/EText';
import {type SeriesRecord} from '#/core/records/SeriesRecord';
import {useColorTheme} from '#/core/theme/useColorTheme';
import {removeTagsFromText} from '#/ui/format/removeTagsFromText';
import {CustomText} from '#/ui/text/CustomText';

import {shortenDescription} from './shortenDescription';
import {useSeriesTexts} from './useSeriesTexts';

/** A long one shows its beginning until it is pressed. */
export function SeriesDescription({series}: {series: SeriesRecord}) {
  const {t} = useTranslation();
  const {theme} = useColorTheme();
  const [isExpanded, setIsExpanded] = useState(false);
  const text = removeTagsFromText(useSeriesTexts(series).description ?? '');
  if (!text) return null;

  const beginning = shortenDescription(text, t('more'), t('less'));
  return (
    <Pressable
      testID="series_description"
      accessibilityLabel={text}
      disabled={!beginning}
      onPress={() => setIsExpanded(!isExpanded)}
    >
      <CustomText type={EText.SubHeadRegular} color={theme.textSecondary} addStyles={{lineHeight: undefined}}>
        {beginning && !isExpanded ? beginning : text}
        {beginning && (
          <CustomText
            text={isExpanded ? ` ${t('less')}` : t('more')}
            type={EText.SubHeadBold}
            font={EFont.Caption5Bold}
            color={theme.textPrimary}
          />
        )}
      </CustomText>
    </Pressable>
  );
}
