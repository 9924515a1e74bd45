/*
 * Shows how much space the downloads take and, once known, how much is free. In edit mode it adds
 * two buttons fed by the `edit` object that the screen shares with its header and rows: one
 * selects or deselects the whole list, the other opens a confirmation sheet through a ref. The
 * removal starts from the sheet's `onDelete`, so pressing the delete button by itself removes
 * nothing.
 */
import {useRef} from 'react';
import {useTranslation} from 'react-i18next';

import {useAppSelector} from '#/core/store/hooks';
import {selectorTotalCachedBytes} from '#/state/downloads/downloadViews';
import {DeleteConfirmationModal} from '#/ui/sheets/DeleteConfirmationModal';
import {type ModalHandle} from '#/ui/sheets/ModalHandle';

import {ActionBar} from './ActionBar';
import {formatBytes} from './formatBytes';
import {type useEditMode} from './useEditMode';
import {useFreeBytes} from './useFreeBytes';

/** Tells what downloads take; in edit mode it also deletes them, once the viewer has confirmed. */
export function EditFooter({edit}: {edit: ReturnType<typeof useEditMode>}) {
  const {t} = useTranslation();
  const sheet = useRef<ModalHandle>(null);
  const used = useAppSelector(selectorTotalCachedBytes);
  const free = useFreeBytes(used);
  // `selection` leaves out ids that are no longer listed, so the number on the button and in the
  // question is the number that would be deleted.
  const {isEdit, isDeleting, selection, areAllSelected, toggleAll, handleDelete} = edit;
  const size = formatBytes(used);
  return (
    <>
      <ActionBar
        line={
          free === undefined
            ? t('downloadsUse', {size})
            : t('downloadsUseAndFree', {size, free: formatBytes(free)})
        }
        actions={
          isEdit
            ? [
                {
                  text: t(areAllSelected ? 'deselectAll' : 'selectAll'),
                  testID: 'my_download_select_all_btn',
                  disabled: isDeleting,
                  onPress: toggleAll,
                },
                {
                  text: selection.length > 0 ? `${t('delete')} (${selection.length})` : t('delete'),
                  testID: 'my_download_delete_btn',
                  disabled: isDeleting || selection.length === 0,
                  // The ref is null until the sheet has mounted, hence the optional call.
                  onPress: () => sheet.current?.present(),
                },
              ]
            : undefined
        }
      />
      <DeleteConfirmationModal
        ref={sheet}
        title={t('deleteDownloadsQuestion', {count: selection.length})}
        onDelete={handleDelete}
      />
    </>
  );
}
