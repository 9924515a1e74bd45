import {getIsInstrumentationBuild} from '#/core/device/buildType';
import {type EventParameters} from '#/platform/analytics/EventParameters';
import {setting} from '#/platform/settings/settings';

import {AnalyticsModule} from '../AnalyticsModule';
import {type ExperimentAssignment} from './experimentAssignments';

/** In UTC and without fractions of a second. */
export const toIsoSeconds = (time: Date | number) => new Date(time).toISOString().replace(/\.\d+Z$/, 'Z');

export const isQaExperimentAssignment = (isTestConfig: boolean) =>
  isTestConfig || getIsInstrumentationBuild() || setting('APP_ENV') === 'stage';

export function logExperimentAssigned(
  name: string,
  {variationId, assignedAt, isQa}: ExperimentAssignment,
  extraParameters: EventParameters = {},
) {
  const parameters = {
    experiment_key: name,
    variation_id: variationId,
    assigned_at: assignedAt,
    split_unit_type: 'user',
    is_qa: isQa,
    ...extraParameters,
  };
  AnalyticsModule.getInstance().logEvent('experiment_assigned', parameters, false, true, true);
}
