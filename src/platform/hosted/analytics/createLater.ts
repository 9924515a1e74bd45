/** A client that is loaded beside the first screen. What it is told before waits; where it can't be had, that is lost. */
export function createLater<Client>(load: () => Promise<Client>) {
  let client: Promise<Client> | undefined;
  return (use: (client: Client) => void) => {
    client ??= load();
    client.then(use, () => undefined);
  };
}
