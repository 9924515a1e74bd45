import {useState} from 'react';
import {useTranslation} from 'react-i18next';
import {StyleSheet, View} from 'react-native';

import {GhostPicture} from '#/assets/pictures/GhostPicture';
import {EText} from '#/core/constants/enumerations/EText';
import {shuffleArray} from '#/core/lists/shuffleArray';
import {type SeriesRecord} from '#/core/records/SeriesRecord';
import {horizontalScale, verticalScale} from '#/core/scaling/scaling';
import {useColorTheme} from '#/core/theme/useColorTheme';
import {useStyles} from '#/ui/styles/useStyles';
import {CustomText} from '#/ui/text/CustomText';

import {FoundSeriesList} from './FoundSeriesList';

const mix = (items: readonly SeriesRecord[]) =>
  shuffleArray(items.filter(({isRemoveContentApp}) => !isRemoveContentApp));

/** A search without a hit, with what an earlier one has found. */
export function NotFound({items}: {items: readonly SeriesRecord[]}) {
  const [shown, setShown] = useState(() => ({items, series: mix(items)}));
  if (shown.items !== items) setShown({items, series: mix(items)});
  return (
    <FoundSeriesList
      series={shown.series}
      activeCategory=""
      header={<NothingFound hasOffer={shown.series.length > 0} />}
    />
  );
}

export function NothingFound({hasOffer = false}: {hasOffer?: boolean}) {
  const {t} = useTranslation();
  const {theme} = useColorTheme();
  const styles = useStyles(createStyles);
  return (
    <View style={styles.header} testID="search_not_found">
      <GhostPicture width={horizontalScale(120)} />
      <CustomText
        text={t(hasOffer ? 'notFound' : 'nothingFound')}
        type={EText.Title4Bold}
        color={theme.textPrimary}
        addStyles={styles.text}
      />
    </View>
  );
}

const createStyles = () =>
  StyleSheet.create({
    header: {alignItems: 'center', gap: verticalScale(12), paddingVertical: verticalScale(30)},
    text: {textAlign: 'center'},
  });
