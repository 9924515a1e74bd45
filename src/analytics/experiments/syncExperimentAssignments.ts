import {ErrorIds} from '#/core/constants/ErrorIds';
import {buildTypeReady} from '#/core/device/buildType';
import {clock} from '#/platform/clock/clock';
import {crashReporter} from '#/platform/crashReporter/crashReporter';

import {readAllConfigTexts} from '../remoteConfig/readAllConfigTexts';
import {
  type AssignmentsByName,
  readExperimentAssignments,
  writeExperimentAssignments,
} from './experimentAssignments';
import {isQaExperimentAssignment, logExperimentAssigned, toIsoSeconds} from './logExperimentAssigned';
import {parseExperimentSlots} from './parseExperimentSlots';

const reportedConflicts = new Set<string>();

function reportConflicts(conflicts: string[]) {
  const news = conflicts.filter(name => !reportedConflicts.has(name));
  if (!news.length) return;
  for (const name of news) reportedConflicts.add(name);
  crashReporter.recordError(
    new Error(`Variation conflict: ${news.join(', ')}`),
    ErrorIds.experimentAssignedVariationConflictFailed,
  );
}

/** Those whose variation the known ones don't have. */
const getNewAssignments = (known: AssignmentsByName, candidates: AssignmentsByName): AssignmentsByName =>
  Object.fromEntries(
    Object.entries(candidates).filter(([name, {variationId}]) => known[name]?.variationId !== variationId),
  );

/**
 * Reports every experiment that this user takes part in once, and again when its variation changes. What is
 * seen before there is a user waits for one.
 */
export async function syncExperimentAssignments({
  userId,
  isTestConfig,
}: {
  userId?: string;
  isTestConfig: boolean;
}) {
  await buildTypeReady;
  const {variations, conflicts} = parseExperimentSlots(readAllConfigTexts());
  reportConflicts(conflicts);

  const stored = readExperimentAssignments();
  const isSameUser = !stored.userId || stored.userId === userId;
  const known = isSameUser ? stored : {pending: {}, sent: {}};

  const assignedAt = toIsoSeconds(clock.now());
  const isQa = isQaExperimentAssignment(isTestConfig);
  const current: AssignmentsByName = Object.fromEntries(
    Object.entries(variations).map(([name, variationId]) => [name, {variationId, assignedAt, isQa}]),
  );
  const pending = {...known.pending, ...getNewAssignments(known.pending, current)};
  if (!userId) return writeExperimentAssignments({pending, sent: {}});

  const news = getNewAssignments(known.sent, pending);
  for (const [name, assignment] of Object.entries(news)) logExperimentAssigned(name, assignment);
  return writeExperimentAssignments({userId, pending: {}, sent: {...known.sent, ...news}});
}
