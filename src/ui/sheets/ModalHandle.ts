export type ModalHandle = {present: () => void; dismiss: () => void};
