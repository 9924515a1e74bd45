import {EStartupModal} from './EStartupModal';

/** By the modal's name. */
export type ModalCounts = Partial<Record<string, number>>;
export type ModalEligibility = Partial<Record<string, boolean>>;

/** What the rules read of a registered modal. */
export type StartupModalRow = {
  name: string;
  /** Lower opens first. */
  priority: number;
  lifetimeShowLimit?: number;
  /** Opens only in every so many-th session. */
  sessionPeriodicity?: number;
};

const sum = (counts: ModalCounts) =>
  Object.values(counts).reduce<number>((total, count) => total + (count ?? 0), 0);

/** The launch has shown as many modals as it may. */
export const isRunUsedUp = (shownSinceLaunchCounts: ModalCounts, maxModalsPerRun?: number) =>
  maxModalsPerRun !== undefined && sum(shownSinceLaunchCounts) >= maxModalsPerRun;

export const isPickableByRunRules = (
  {lifetimeShowLimit = Infinity, sessionPeriodicity = 1}: StartupModalRow,
  {sessionCounter, lifetimeShownCount}: {sessionCounter: number; lifetimeShownCount: number},
) =>
  lifetimeShownCount < lifetimeShowLimit && sessionCounter >= 1 && sessionCounter % sessionPeriodicity === 0;

/** What an other prompt doesn't keep from opening in the same launch. */
export const opensInAnyCase = (name: string) => name === EStartupModal.UpdatedTermsOfUse;

/** The modal to open now. */
export function pickActiveModal<Row extends StartupModalRow>({
  modals,
  canShowByModalExtraConditions,
  shownSinceLaunchCounts,
  lifetimeShownCounts,
  sessionCounter,
  finalModalShownThisRun,
  isTakenByOther,
  maxModalsPerRun,
}: {
  modals: readonly Row[];
  canShowByModalExtraConditions: ModalEligibility;
  shownSinceLaunchCounts: ModalCounts;
  lifetimeShownCounts: ModalCounts;
  sessionCounter: number;
  finalModalShownThisRun: boolean;
  isTakenByOther: boolean;
  maxModalsPerRun?: number;
}): Row | undefined {
  if (finalModalShownThisRun || isRunUsedUp(shownSinceLaunchCounts, maxModalsPerRun)) return undefined;
  return modals
    .filter(
      modal =>
        canShowByModalExtraConditions[modal.name] &&
        (!isTakenByOther || opensInAnyCase(modal.name)) &&
        !shownSinceLaunchCounts[modal.name] &&
        isPickableByRunRules(modal, {
          sessionCounter,
          lifetimeShownCount: lifetimeShownCounts[modal.name] ?? 0,
        }),
    )
    .sort((one, other) => one.priority - other.priority)[0];
}
