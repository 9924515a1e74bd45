/** A browser would scroll with the finger that pulls the sheet down at its top. Returns what ends it. */
export function keepPulls(sheet: object | null) {
  const element = sheet as HTMLElement | null;
  const content = element?.firstElementChild as HTMLElement | null | undefined;
  if (!element || !content) return undefined;
  function follow() {
    const {scrollTop, scrollHeight, clientHeight} = element!;
    // Where a browser knows no single directions, it still may not touch what needs no scrolling.
    content!.style.touchAction = scrollHeight > clientHeight ? 'auto' : 'pan-x';
    if (scrollTop <= 0) content!.style.touchAction = 'pan-x pan-down';
  }
  follow();
  element.addEventListener('scroll', follow, {passive: true});
  return () => element.removeEventListener('scroll', follow);
}
