import {type TranslationKey} from '#/translations/TranslationKey';

export enum EFeedbackReason {
  NotAsDescribed = 'notAsDescribed',
  PoorSupport = 'poorSupport',
  LowQuality = 'lowQuality',
  DifferentIssue = 'differentIssue',
  NoIssues = 'noIssues',
}

/** In the order shown. */
export const FEEDBACK_REASONS: readonly {reason: EFeedbackReason; labelKey: TranslationKey}[] = [
  {reason: EFeedbackReason.NotAsDescribed, labelKey: 'feedbackReasonNotAsDescribed'},
  {reason: EFeedbackReason.PoorSupport, labelKey: 'feedbackReasonPoorSupport'},
  {reason: EFeedbackReason.LowQuality, labelKey: 'feedbackReasonLowQuality'},
  {reason: EFeedbackReason.DifferentIssue, labelKey: 'feedbackReasonDifferentIssue'},
  {reason: EFeedbackReason.NoIssues, labelKey: 'feedbackReasonNoIssues'},
];

/** The same words in every language of the app. */
export const FEEDBACK_REASON_ANALYTICS_LABELS: Readonly<Record<EFeedbackReason, string>> = {
  [EFeedbackReason.NotAsDescribed]: 'The product/content was not as described',
  [EFeedbackReason.PoorSupport]: 'Poor customer support',
  [EFeedbackReason.LowQuality]: 'Low quality product or service',
  [EFeedbackReason.DifferentIssue]: 'I experienced a different issue',
  [EFeedbackReason.NoIssues]: 'No issues',
};
