/*
 * Draws the top row of a download screen, with a way back at one end, the title in the middle and
 * the edit switch at the other, and answers the platform's back action. The edit state belongs to
 * the caller; this component shows it and asks for a change through `setIsEdit`. Where a control
 * is missing, a blank view 20 wide, the width of the edit icon, takes its place in the row.
 */
import {useNavigation} from '@react-navigation/native';
import {useTranslation} from 'react-i18next';
import {type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {EditIcon} from '#/assets/icons/EditIcon';
import {EText} from '#/core/constants/enumerations/EText';
import {getContentSidePadding} from '#/core/scaling/scaling';
import {theme} from '#/core/theme/theme';
import {useScreenEscapeHandler} from '#/platform/back/useScreenEscapeHandler';
import {BackButton} from '#/ui/controls/BackButton';
import {PressableScale} from '#/ui/controls/PressableScale';
import {useDimensions} from '#/ui/dimensions/DimensionsContext';
import {createHeaderRow} from '#/ui/media/headerStyles';
import {useStyles} from '#/ui/styles/useStyles';
import {CustomText} from '#/ui/text/CustomText';

type Props = {
  isEdit: boolean;
  /** There is nothing to edit. */
  isListEmpty: boolean;
  /**
   * Takes no value: the same callback both enters and leaves edit mode.
   */
  setIsEdit: () => void;
  /**
   * A given title also stays in edit mode; without one the text changes between 'myDownloads' and
   * 'edit'.
   */
  title?: string;
  /** There is no way back. */
  isLocked?: boolean;
  /**
   * Replaces the navigator's step back for the button and the back action alike.
   */
  onBackOverride?: () => void;
  addHeaderStyles?: StyleProp<ViewStyle>;
  addTitleStyles?: StyleProp<TextStyle>;
};

export function LibraryHeader({
  isEdit,
  isListEmpty,
  setIsEdit,
  title,
  isLocked = false,
  onBackOverride,
  addHeaderStyles,
  addTitleStyles,
}: Props) {
  const {t} = useTranslation();
  const styles = useStyles(createStyles, useDimensions().width, useSafeAreaInsets().top);
  const navigation = useNavigation();
  // The button calls this directly, also in edit mode, while the handler below ends editing first.
  const goBack = onBackOverride ?? (() => navigation.goBack());
  useScreenEscapeHandler(() => {
    if (isEdit) setIsEdit();
    else if (!isLocked) goBack();
    // True when one of the branches above has acted; false on a locked screen outside edit mode,
    // where neither did.
    return isEdit || !isLocked;
  });
  return (
    <View style={[styles.row, addHeaderStyles]}>
      {isLocked ? (
        <View style={styles.end} />
      ) : (
        <BackButton testID="my_download_close_btn" onPress={goBack} />
      )}
      <CustomText
        role="heading"
        text={title ?? t(isEdit ? 'edit' : 'myDownloads')}
        type={EText.Title1Bold}
        color={theme.textPrimary}
        numberOfLines={1}
        addStyles={[styles.title, addTitleStyles]}
      />
      {isListEmpty ? (
        <View style={styles.end} />
      ) : (
        <PressableScale
          testID="my_download_edit_btn"
          accessibilityLabel="my_download_edit_btn"
          hitSlop={15}
          onPress={setIsEdit}
        >
          {isEdit ? (
            <CustomText text={t('done')} type={EText.TextBold} color={theme.textPrimary} />
          ) : (
            <EditIcon width={20} color={theme.iconPrimary} />
          )}
        </PressableScale>
      )}
    </View>
  );
}

/** Its ends stand above those of the list. */
const createStyles = (width: number, safeTop: number) =>
  StyleSheet.create({
    row: {...createHeaderRow(safeTop), paddingHorizontal: getContentSidePadding(width)},
    title: {flexShrink: 1, textAlign: 'center'},
    end: {width: 20},
  });
