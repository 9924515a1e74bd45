/*
 * Holds the edit mode of a list: whether it is on, what is chosen and whether a removal is
 * running. After a successful removal the choice is emptied and editing ends; a failure is
 * reported and leaves both as they were.
 */
import {useState} from 'react';

import {ErrorIds} from '#/core/constants/ErrorIds';
import {crashReporter} from '#/platform/crashReporter/crashReporter';

/** Chooses among what is listed, to delete it. */
export function useEditMode(listedIds: readonly string[], remove: (ids: readonly string[]) => Promise<void>) {
  const [isEdit, setIsEdit] = useState(false);
  const [isDeleting, setIsDeleting] = useState(false);
  const [chosen, setChosen] = useState<readonly string[]>([]);
  // Drops ids that have left the list since they were chosen, so `remove` doesn't get them.
  const selection = chosen.filter(id => listedIds.includes(id));
  const areAllSelected = selection.length === listedIds.length;

  async function handleDelete() {
    setIsDeleting(true);
    try {
      await remove(selection);
      setChosen([]);
      setIsEdit(false);
    } catch (error) {
      crashReporter.recordError(error, ErrorIds.downloadDeleteSeriesFailed);
    }
    // Also reached after a failure, since the catch doesn't rethrow; otherwise the footer's
    // buttons would stay disabled.
    setIsDeleting(false);
  }
  return {
    isEdit: isEdit && listedIds.length > 0,
    isDeleting,
    selection,
    areAllSelected,
    switchEdit() {
      setIsEdit(!isEdit);
      setChosen([]);
    },
    toggle: (id: string) =>
      setChosen(selection.includes(id) ? selection.filter(other => other !== id) : [...selection, id]),
    toggleAll: () => setChosen(areAllSelected ? [] : listedIds),
    handleDelete: () => void handleDelete(),
  };
}
