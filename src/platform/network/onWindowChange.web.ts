/** What the package follows in browsers is the kind of connection: many lose and regain their network without a word. */
export function onWindowChange(listener: () => void) {
  window.addEventListener('online', listener);
  window.addEventListener('offline', listener);
}
