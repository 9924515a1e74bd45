const CREDENTIAL = 'custom_token';

// A link may stand in a value as it came, percent-encoded (once or more) or inside JSON text.
const CREDENTIAL_IN_TEXT = /(custom_token(?:[\s:=\\"']|%(?:25)*(?:3D|3A|22|20|5C))+)[^\s&"'\\,;%#]+/gi;

const isCredential = (name: string) => name.replace(/^(current_)+/, '') === CREDENTIAL;

const cleanText = (value: string) =>
  value.includes(CREDENTIAL) ? value.replace(CREDENTIAL_IN_TEXT, '$1') : value;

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
