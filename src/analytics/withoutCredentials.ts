/** Links can percent-encode any sign, once or more. */
const encoded = (codes: string) => `%(?:25)*${codes}`;

const CREDENTIAL = [...'custom_token']
  .map(sign => `(?:${sign}|${encoded(sign.charCodeAt(0).toString(16))})`)
  .join('');
const CREDENTIAL_NAME = new RegExp(`^(?:current_)*${CREDENTIAL}$`, 'i');

// A link may stand in a value as it came, or inside JSON text.
const BEFORE_VALUE = String.raw`(?:[\s:=\\"']|${encoded('(?:3D|3A|22|20|5C)')})+`;
const VALUE = String.raw`(?:[^\s&"'\\,;%#]|${encoded('(?!2[0-35-7C]|3B|5C)[0-9A-F]{2}')})+`;
const CREDENTIAL_IN_TEXT = new RegExp(`(${CREDENTIAL}${BEFORE_VALUE})${VALUE}`, 'gi');

const isCredential = (name: string) => CREDENTIAL_NAME.test(name);

const cleanText = (value: string) => value.replace(CREDENTIAL_IN_TEXT, '$1');

function cleanValue(value: unknown): unknown {
  if (typeof value === 'string') return cleanText(value);
  if (Array.isArray(value)) return value.map(cleanValue);
  if (typeof value === 'object' && value !== null && !(value instanceof Date))
    return withoutCredentials(value as Record<string, unknown>);
  return value;
}

/** A copy without the sign-in token that a link can carry, wherever it stands. */
export function withoutCredentials<Fields extends Record<string, unknown>>(fields: Fields): Fields {
  const clean: Record<string, unknown> = {};
  for (const name of Object.keys(fields)) if (!isCredential(name)) clean[name] = cleanValue(fields[name]);
  return clean as Fields;
}
