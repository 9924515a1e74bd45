/**
 * Safari gives sound to films, and a way back to pages, only where the viewer has tapped or pressed a key: swipes and
 * the wheel don't count.
 */
export function onBrowserTouch(run: () => void) {
  // The Escape key and a page's own clicks are none.
  const tell = () => navigator.userActivation?.isActive !== false && run();
  for (const type of ['click', 'keydown']) window.addEventListener(type, tell, true);
}
