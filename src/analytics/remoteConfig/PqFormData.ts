/**
 * Describes the product-quality form: its possible answers, the shape of its content and a default
 * content. Each option pairs a translation key with an answer value, so a label can change while
 * the value stays the same.
 */
export enum EPqSatisfaction {
  Satisfied = 'satisfied',
  Neutral = 'neutral',
  Dissatisfied = 'dissatisfied',
}

export enum EPqIssue {
  NoIssues = 'noIssues',
  PoorSupport = 'poorSupport',
  NotAsAdvertised = 'notAsAdvertised',
  LowQuality = 'lowQuality',
  PrivacyConcerns = 'privacyConcerns',
  DifferentIssue = 'differentIssue',
}

/**
 * The type parameter ties a list to one enum, so an issue can't slip in among the satisfaction
 * options.
 */
export type PqOption<Value> = {labelKey: string; value: Value};

/** Texts and options of the product-quality form. Every text is a translation key. */
export type PqFormData = {
  satisfactionTitleKey: string;
  subtitleKey: string;
  satisfactionOptions: PqOption<EPqSatisfaction>[];
  issueTitleKey: string;
  issuesNeutralTitleKey: string;
  issueOptions: PqOption<EPqIssue>[];
  noIssuesLabelKey: string;
  showCloseButton: boolean;
};

/**
 * "NoIssues" is not among the issue options here: its text has a field of its own, outside the
 * list.
 */
export const DEFAULT_PQ_FORM_DATA: PqFormData = {
  satisfactionTitleKey: 'pqSatisfactionTitle',
  subtitleKey: 'pqSubtitle',
  satisfactionOptions: [
    {labelKey: 'pqSatisfied', value: EPqSatisfaction.Satisfied},
    {labelKey: 'pqNeutral', value: EPqSatisfaction.Neutral},
    {labelKey: 'pqDissatisfied', value: EPqSatisfaction.Dissatisfied},
  ],
  issueTitleKey: 'pqIssueTitle',
  issuesNeutralTitleKey: 'pqIssueNeutralTitle',
  issueOptions: [
    {labelKey: 'pqPoorSupport', value: EPqIssue.PoorSupport},
    {labelKey: 'pqNotAsAdvertised', value: EPqIssue.NotAsAdvertised},
    {labelKey: 'pqLowQuality', value: EPqIssue.LowQuality},
    {labelKey: 'pqPrivacyConcerns', value: EPqIssue.PrivacyConcerns},
    {labelKey: 'pqDifferentIssue', value: EPqIssue.DifferentIssue},
  ],
  noIssuesLabelKey: 'pqNoIssues',
  showCloseButton: true,
};
