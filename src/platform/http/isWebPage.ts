/** A network that wants its viewer's login answers any request with a page. */
export const isWebPage = ({headers}: Response) => /^text\/html/i.test(headers.get('Content-Type') ?? '');
