/** Text that was kept as JSON. One damaged value counts as missing, and costs no others. */
export function parseKept<Value>(text: string | undefined): Value | undefined {
  try {
    return text === undefined ? undefined : (JSON.parse(text) as Value);
  } catch {
    return undefined;
  }
}
