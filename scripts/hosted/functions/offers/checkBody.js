// @ts-check
/** @typedef {(value: unknown) => boolean} Form */

export const refused = {status: 400, body: {error: 'INVALID_REQUEST'}};

/** @type {Form} */
export const isText = value => typeof value === 'string';
/** @type {Form} */
export const isCount = value => Number(value) >= 0 && Number(value) < Infinity;
/** @type {Form} */
export const isRecord = value => typeof value === 'object' && value !== null && !Array.isArray(value);
/** @type {(form: Form) => Form} */
export const isListOf = form => value => Array.isArray(value) && value.every(form);

/**
 * Whether the fields that are there have their forms.
 *
 * @param {Record<string, unknown>} body
 * @param {Record<string, Form>} forms
 */
export const hasForms = (body, forms) =>
  Object.entries(forms).every(([name, hasForm]) => body[name] == null || hasForm(body[name]));
