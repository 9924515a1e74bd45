const COLORS = ['4E45FF', 'E23588', 'FFC636', '1FAEFF', 'E53B32', '5EE18D'];

/** A picture that needs no network. */
export function getSamplePicture(index: number) {
  const [from, to] = [COLORS[index % COLORS.length], COLORS[(index + 1) % COLORS.length]];
  const svg = `<svg xmlns="http://www.w3.org/2000/svg" width="200" height="300"><linearGradient id="a" x2="1" y2="1"><stop stop-color="#${from}"/><stop offset="1" stop-color="#${to}"/></linearGradient><rect width="200" height="300" fill="url(#a)"/><circle cx="${60 + index * 13}" cy="120" r="52" fill="#fff" fill-opacity=".25"/></svg>`;
  return `data:image/svg+xml,${encodeURIComponent(svg)}`;
}
