import {type SearchHit} from './SearchClient';

export type RecordTest = (record: SearchHit) => boolean;

const TOKEN = /\s*(?:("(?:[^"\\]|\\.)*")|([<>]=?|!=|[=:()])|([^\s"<>=!:()]+))/y;
const END = 'the end';

const comparisons: Partial<Record<string, (value: number, limit: number) => boolean>> = {
  '=': (value, limit) => value === limit,
  '!=': (value, limit) => value !== limit,
  '<': (value, limit) => value < limit,
  '<=': (value, limit) => value <= limit,
  '>': (value, limit) => value > limit,
  '>=': (value, limit) => value >= limit,
};

const valuesOf = (record: SearchHit, attribute: string) => [record[attribute]].flat();

const equals =
  (attribute: string, value: string): RecordTest =>
  record =>
    valuesOf(record, attribute).some(held => held !== undefined && String(held) === value);

/**
 * Reads conditions such as `status:prod AND NOT id:a AND (tags:"Mafia" OR likes>15000)`. AND binds closer
 * than OR.
 */
export function parseFilter(text: string): RecordTest {
  const tokens = tokenize(text);
  const peek = () => tokens[0] ?? END;
  const take = () => tokens.shift() ?? END;
  const refuse = (token: string) => new Error(`The filter "${text}" can't be read at ${token}.`);

  function alternatives(): RecordTest {
    const tests = [conjunction()];
    while (peek() === 'OR' && take()) tests.push(conjunction());
    return record => tests.some(test => test(record));
  }

  function conjunction(): RecordTest {
    const tests = [condition()];
    while (peek() === 'AND' && take()) tests.push(condition());
    return record => tests.every(test => test(record));
  }

  function condition(): RecordTest {
    const token = take();
    if (token === 'NOT') {
      const test = condition();
      return record => !test(record);
    }
    if (token === '(') {
      const test = alternatives();
      if (peek() !== ')') throw refuse(peek());
      take();
      return test;
    }
    const attribute = word(token);
    const operator = take();
    const value = word(take());
    if (operator === ':') return equals(attribute, value);
    const compare = comparisons[operator];
    if (!compare || Number.isNaN(Number(value))) throw refuse(compare ? value : operator);
    return record =>
      valuesOf(record, attribute).some(held => typeof held === 'number' && compare(held, Number(value)));
  }

  function word(token: string) {
    if (token === END || /^([<>=!:()]|AND$|OR$|NOT$)/.test(token)) throw refuse(token);
    return token.startsWith('"') ? token.slice(1, -1).replace(/\\(.)/g, '$1') : token;
  }

  const test = alternatives();
  if (tokens.length) throw refuse(peek());
  return test;
}

function tokenize(text: string) {
  const tokens: string[] = [];
  const end = text.trimEnd().length;
  TOKEN.lastIndex = 0;
  for (let place = 0; place < end; place = TOKEN.lastIndex) {
    const match = TOKEN.exec(text);
    if (!match) throw new Error(`The filter "${text}" can't be read at ${text.slice(place)}.`);
    tokens.push(match[0].trimStart());
  }
  return tokens;
}

/** Reads "attribute:value", where "-value" excludes it. */
export function parseFacetFilter(filter: string): RecordTest {
  const cut = filter.indexOf(':');
  if (cut < 1) throw new Error(`The facet filter "${filter}" has no attribute and value.`);
  const [attribute, value] = [filter.slice(0, cut), filter.slice(cut + 1)];
  if (!value.startsWith('-')) return equals(attribute, value);
  const excluded = equals(attribute, value.slice(1));
  return record => !excluded(record);
}
