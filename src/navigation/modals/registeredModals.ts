const registered = new Set<string>();

/** Whether somebody would show the modal if it were opened now. */
export const isModalRegistered = (name: string) => registered.has(name);

export function registerModal(name: string) {
  registered.add(name);
  return () => {
    registered.delete(name);
  };
}
