/** What is packaged with the app may be another film after an update: only the network's files are cached. */
export const isStreamed = (url: string) => /^https?:/i.test(url);
