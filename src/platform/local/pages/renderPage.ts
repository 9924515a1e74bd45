import {type Page} from '#demo/pages/Page';

const STYLES = `
:root { color-scheme: light; }
body { margin: 0 auto; padding: 24px 20px 56px; max-width: 680px; background: #fff; color: #2b2d33;
  font: 16px/1.6 system-ui, -apple-system, 'Segoe UI', Roboto, sans-serif; overflow-wrap: break-word; }
h1 { margin: 0; color: #0b0910; font-size: 26px; line-height: 1.25; }
.note { margin: 8px 0 0; color: #666870; font-size: 14px; }
h2, summary { margin: 32px 0 0; color: #0b0910; font-size: 18px; font-weight: 600; line-height: 1.35; }
p { margin: 10px 0 0; }
details { border-bottom: 1px solid #e4e5ea; padding: 16px 0; }
details:first-of-type { margin-top: 16px; }
summary { margin: 0; font-size: 16px; cursor: pointer; }
summary::marker { color: #4e45ff; }
summary:focus-visible { outline: 2px solid #4e45ff; outline-offset: 4px; border-radius: 4px; }
`;

const escapeText = (text: string) =>
  text.replaceAll('&', '&amp;').replaceAll('<', '&lt;').replaceAll('>', '&gt;');

const element = (name: string, text: string, attributes = '') =>
  `<${name}${attributes}>${escapeText(text)}</${name}>`;

export function renderPage({title, note, isFaq = false, sections}: Page, language: string) {
  const body = sections.map(({heading, paragraphs}) => {
    const text = paragraphs.map(paragraph => element('p', paragraph)).join('');
    return isFaq ? `<details>${element('summary', heading)}${text}</details>` : element('h2', heading) + text;
  });
  return [
    `<!doctype html><html lang="${language}"><head><meta charset="utf-8">`,
    `<meta name="viewport" content="width=device-width, initial-scale=1">`,
    `${element('title', title)}<style>${STYLES}</style></head><body>`,
    element('h1', title),
    note ? element('p', note, ' class="note"') : '',
    ...body,
    '</body></html>',
  ].join('');
}
