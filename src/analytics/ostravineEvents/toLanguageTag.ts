/** "en_US" gives "en-US"; what makes no language tag gives nothing. */
export function toLanguageTag(localeIdentifier: unknown) {
  if (typeof localeIdentifier !== 'string') return undefined;
  const tag = localeIdentifier
    .replace(/[@#].*$/s, '')
    .replaceAll('_', '-')
    .replace(/-+$/, '');
  return /^[a-z]{2,8}(-[a-z\d]{1,8})*$/i.test(tag) ? tag : undefined;
}
