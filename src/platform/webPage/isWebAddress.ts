/** Only a page may load inside the app: "javascript:" would run as the app itself. */
export const isWebAddress = (url: string) => /^https?:\/\/[^/]/i.test(url);
