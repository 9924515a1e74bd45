/*
 * Turns the data of a page into one complete HTML document, returned as a string with its styles
 * inlined. Sections and the entrance become small pieces of markup, which `renderPage` joins in
 * reading order. Headings, paragraphs and button labels pass through `element`, the one place
 * where text is escaped.
 */
import {type Entrance, type Page, type Section} from '#demo/pages/Page';

import {look} from '../look';
import {pageFonts} from './pageFonts';

/**
 * Filled in once, when the module loads. `:root.light` outranks `:root`, so the class on `html`
 * swaps the colours by redefining the same variables. It goes into `style` unescaped, since
 * entities are not decoded there.
 */
const STYLES = `
${pageFonts}
:root { color-scheme: dark; --ground: ${look.ground}; --title: ${look.onAccent}; --text: ${look.text};
  --quiet: ${look.quietText}; --line: ${look.line}; --link: ${look.link}; }
:root.light { color-scheme: light; --ground: #fff; --title: #0b0910; --text: #2b2d33;
  --quiet: #666870; --line: #e4e5ea; --link: ${look.accent}; }
html { background: var(--ground); scrollbar-width: thin; scrollbar-color: ${look.scrollbar} transparent; }
body { margin: 0 auto; padding: 24px 20px 56px; max-width: 680px; color: var(--text);
  font: 16px/1.6 'Albert Sans', system-ui, sans-serif; overflow-wrap: break-word; }
h1 { margin: 0; color: var(--title); font-size: 26px; font-weight: 600; line-height: 1.25; }
.note { margin: 8px 0 0; color: var(--quiet); font-size: 14px; }
h2, summary { margin: 32px 0 0; color: var(--title); font-size: 18px; font-weight: 600; line-height: 1.35; }
p { margin: 10px 0 0; }
details { border-bottom: 1px solid var(--line); padding: 16px 0; }
details:first-of-type { margin-top: 16px; }
summary { margin: 0; font-size: 16px; cursor: pointer; }
summary::marker { color: var(--link); }
summary:focus-visible { outline: 2px solid var(--link); outline-offset: 4px; border-radius: 4px; }
.entrance { border: 0; }
.entrance summary { padding: 14px; border-radius: 12px; background: ${look.accent}; color: ${look.onAccent};
  text-align: center; list-style: none; }
.entrance summary::-webkit-details-marker { display: none; }
.entrance[open] summary { display: none; }
`;

/**
 * The ampersand comes first: replaced last, it would turn the `&lt;` made from `<` into
 * `&amp;lt;`. Quotes stay as they are, so this suits text between tags, not attribute values.
 */
const escapeText = (text: string) =>
  text.replaceAll('&', '&amp;').replaceAll('<', '&lt;').replaceAll('>', '&gt;');

/**
 * `attributes` is written as given and brings its own leading space, as in ' class="note"'.
 */
const element = (name: string, text: string, attributes = '') =>
  `<${name}${attributes}>${escapeText(text)}</${name}>`;

const renderText = ({paragraphs}: Section) => paragraphs.map(text => element('p', text)).join('');
const renderSection = (section: Section) => element('h2', section.heading) + renderText(section);
const renderQuestion = (section: Section) =>
  `<details>${element('summary', section.heading)}${renderText(section)}</details>`;
/**
 * Opening it hides its summary, so the button gives way to the sections for good.
 */
const renderEntrance = ({button, sections}: Entrance) =>
  `<details class="entrance">${element('summary', button)}${sections.map(renderSection).join('')}</details>`;

/** Legal pages lie on white, as the app's screens around them do. */
export function renderPage(page: Page, language: string, isLight = false) {
  const {title, note, isFaq = false, sections, entrance} = page;
  return [
    `<!doctype html><html lang="${language}"${isLight ? ' class="light"' : ''}><head><meta charset="utf-8">`,
    `<meta name="viewport" content="width=device-width, initial-scale=1">`,
    `${element('title', title)}<style>${STYLES}</style></head><body>`,
    element('h1', title),
    note ? element('p', note, ' class="note"') : '',
    ...sections.map(isFaq ? renderQuestion : renderSection),
    entrance ? renderEntrance(entrance) : '',
    '</body></html>',
  ].join('');
}
