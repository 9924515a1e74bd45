/** The keyboard goes on inside a sheet that has come up, unless something there has the focus already. */
export function takeFocus(sheet: object | null) {
  const element = sheet as HTMLElement | null;
  if (!element?.contains(document.activeElement)) element?.focus({preventScroll: true});
}
