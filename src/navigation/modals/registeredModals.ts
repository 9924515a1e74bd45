import {addTo} from '#/platform/signal';

const registered = new Set<string>();

/** Whether somebody would show the modal if it were opened now. */
export const isModalRegistered = (name: string) => registered.has(name);

export const registerModal = (name: string) => addTo(registered, name);
