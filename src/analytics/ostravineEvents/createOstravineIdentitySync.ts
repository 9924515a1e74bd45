type Client = {reset(): void; setUserId(userId: string): void};

type Callbacks = {
  /** The client has just forgotten its user. */
  onReset: () => void;
  onCurrentUserChange: (userId: string | undefined) => void;
  onUserApplied: (userId: string) => void;
};

/** Keeps the events client with one user at a time. `storedUserId` is whom its stored state belongs to. */
export function createOstravineIdentitySync(
  client: Client,
  storedUserId: string | undefined,
  {onReset, onCurrentUserChange, onUserApplied}: Callbacks,
) {
  let current = storedUserId;
  let followed: string | undefined;

  function forget() {
    client.reset();
    onReset();
  }

  function apply(userId: string) {
    if (current && current !== userId) forget();
    client.setUserId(userId);
    current = userId;
    onCurrentUserChange(userId);
    onUserApplied(userId);
  }

  /**
   * Takes the app's signed-in user. Nobody signed in clears only a user who was followed before: at a
   * start the app may not know its user yet.
   */
  function follow(userId: string | undefined) {
    if (userId === followed) return;
    const previous = followed;
    followed = userId;
    if (userId) apply(userId);
    else if (current && current === previous) {
      forget();
      current = undefined;
      onCurrentUserChange(undefined);
    }
  }

  return {apply, follow};
}
