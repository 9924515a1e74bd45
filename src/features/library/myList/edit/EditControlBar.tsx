import {useTranslation} from 'react-i18next';
import {StyleSheet, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {EText} from '#/core/constants/enumerations/EText';
import {CONTROL_MAX_WIDTH} from '#/core/scaling/layoutConstants';
import {horizontalScale, moderateScale, verticalScale} from '#/core/scaling/scaling';
import {Button} from '#/ui/controls/Button';
import {useStyles} from '#/ui/styles/useStyles';

type Props = {
  areAllSelected: boolean;
  selectedCount: number;
  isBusy: boolean;
  onSelectAll: () => void;
  onDelete: () => void;
};

export function EditControlBar({areAllSelected, selectedCount, isBusy, onSelectAll, onDelete}: Props) {
  const {t} = useTranslation();
  const styles = useStyles(createStyles, useSafeAreaInsets().bottom);
  const canDelete = selectedCount > 0 && !isBusy;
  return (
    <View style={styles.bar}>
      <View style={styles.row}>
        <View style={styles.half}>
          <Button
            text={t(areAllSelected ? 'deselectAll' : 'selectAll')}
            type={EText.Title4Bold}
            btnColor="transparent"
            sizes={styles.size}
            addStyles={styles.outlined}
            disabled={isBusy}
            testID="edit_my_list_select_all_btn"
            onPress={onSelectAll}
          />
        </View>
        <View style={styles.half}>
          <Button
            text={selectedCount > 0 ? `${t('delete')} (${selectedCount})` : t('delete')}
            type={EText.Title4Bold}
            btnColor={canDelete ? '#4500FF' : '#363842'}
            sizes={styles.size}
            disabled={!canDelete}
            testID="edit_my_list_delete_btn"
            onPress={onDelete}
          />
        </View>
      </View>
    </View>
  );
}

const createStyles = (safeBottom: number) => ({
  ...StyleSheet.create({
    bar: {
      paddingTop: verticalScale(12),
      paddingHorizontal: horizontalScale(16),
      paddingBottom: verticalScale(12) + safeBottom,
      alignItems: 'center',
      backgroundColor: '#20222C',
    },
    row: {flexDirection: 'row', gap: 16, width: '100%', maxWidth: CONTROL_MAX_WIDTH},
    half: {flex: 1},
    outlined: {borderWidth: 1, borderColor: '#9499A3', borderRadius: moderateScale(8)},
  }),
  size: {width: '100%', height: 48} as const,
});
