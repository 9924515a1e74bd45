import {isPlainObject} from '#/core/isPlainObject';

import {listOf} from './configShapes';
import {EPqIssue, EPqSatisfaction, type PqFormData, type PqOption} from './PqFormData';

function readOptions<Value extends string>(
  configured: unknown,
  values: Record<string, Value>,
  fallback: PqOption<Value>[],
): PqOption<Value>[] {
  const known: unknown[] = Object.values(values);
  const options = listOf(configured).filter(
    (option): option is PqOption<Value> =>
      isPlainObject(option) &&
      typeof option.labelKey === 'string' &&
      option.labelKey !== '' &&
      known.includes(option.value),
  );
  return options.length ? options : fallback;
}

const readText = (configured: unknown, fallback: string) =>
  typeof configured === 'string' && configured !== '' ? configured : fallback;

export function parsePqFormData(configured: unknown, fallback: PqFormData): PqFormData {
  if (!isPlainObject(configured)) return fallback;
  return {
    satisfactionTitleKey: readText(configured.satisfactionTitleKey, fallback.satisfactionTitleKey),
    subtitleKey: readText(configured.subtitleKey, fallback.subtitleKey),
    satisfactionOptions: readOptions(
      configured.satisfactionOptions,
      EPqSatisfaction,
      fallback.satisfactionOptions,
    ),
    issueTitleKey: readText(configured.issueTitleKey, fallback.issueTitleKey),
    issuesNeutralTitleKey: readText(configured.issuesNeutralTitleKey, fallback.issuesNeutralTitleKey),
    issueOptions: readOptions(configured.issueOptions, EPqIssue, fallback.issueOptions),
    noIssuesLabelKey: readText(configured.noIssuesLabelKey, fallback.noIssuesLabelKey),
    showCloseButton:
      typeof configured.showCloseButton === 'boolean' ? configured.showCloseButton : fallback.showCloseButton,
  };
}
