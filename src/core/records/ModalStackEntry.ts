/**
 * The modals that open by name, each with what its opener tells it. Every feature adds its own where it registers
 * them.
 */
// eslint-disable-next-line @typescript-eslint/no-empty-object-type
export interface ModalData {}

export type ModalName = keyof ModalData;

/** An open modal; `data` becomes its component's properties. */
export type ModalStackEntry = {
  [Name in ModalName]: object extends ModalData[Name]
    ? {name: Name; data?: ModalData[Name]}
    : {name: Name; data: ModalData[Name]};
}[ModalName];
