import {isPlainObject} from '#/core/isPlainObject';
import {LocalStorage} from '#/core/storage/LocalStorage';

const KEY = 'experimentAssignmentsV1';

export type ExperimentAssignment = {
  variationId: string;
  /** ISO 8601 in UTC, to the second. */
  assignedAt: string;
  /** Made in a test setting. */
  isQa: boolean;
};
/** By the experiment's name. */
export type AssignmentsByName = Record<string, ExperimentAssignment>;

type ExperimentAssignments = {
  /** Whom `sent` was reported for. */
  userId?: string;
  /** Seen while there was no user. */
  pending: AssignmentsByName;
  sent: AssignmentsByName;
};

const isStored = (value: unknown): value is Partial<ExperimentAssignments> => isPlainObject(value);

export const readExperimentAssignments = (): ExperimentAssignments => ({
  pending: {},
  sent: {},
  ...LocalStorage.getJson(KEY, isStored),
});

export const writeExperimentAssignments = (assignments: ExperimentAssignments) =>
  LocalStorage.saveToStorage(KEY, JSON.stringify(assignments));

export const clearExperimentAssignments = () => LocalStorage.removeItemFromStorage(KEY);
