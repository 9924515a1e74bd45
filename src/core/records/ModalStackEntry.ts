/** An open modal; `data` becomes its component's properties. */
export type ModalStackEntry = {name: string; data?: Record<string, unknown>};
