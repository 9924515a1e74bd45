/** The query of a link, name to value. A piece that is wrongly encoded is left out. */
export function readQuery(url: string): Record<string, string> {
  const [, query = ''] = /\?([^#]*)/.exec(url) ?? [];
  const pairs = query.split('&').flatMap(piece => {
    const [name = '', ...value] = piece.split('=');
    try {
      return name ? [[decodeURIComponent(name), decodeURIComponent(value.join('='))]] : [];
    } catch {
      return [];
    }
  });
  return Object.fromEntries(pairs) as Record<string, string>;
}
