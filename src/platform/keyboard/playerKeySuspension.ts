const suspensions = new Set<symbol>();

/** Whether something covers the player. Its keyboard shortcuts rest meanwhile. */
export const arePlayerKeysSuspended = () => suspensions.size > 0;

export function suspendPlayerKeys() {
  const suspension = Symbol();
  suspensions.add(suspension);
  return () => {
    suspensions.delete(suspension);
  };
}
