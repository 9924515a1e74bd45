import {EPhoneStep} from './EPhoneStep';

/** What the indicators show. */
export const journeySteps = [
  {step: EPhoneStep.EnterPhone, labelKey: 'enterPhone', hintKey: 'phoneStepEnterPhoneHint'},
  {step: EPhoneStep.EnterCode, labelKey: 'enterCode', hintKey: 'phoneStepEnterCodeHint'},
] as const;

export const getStepState = (step: EPhoneStep, currentStep: EPhoneStep) => ({
  isActive: step === currentStep,
  isCompleted: step < currentStep,
});
