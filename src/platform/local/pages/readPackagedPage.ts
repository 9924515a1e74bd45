import {LOCAL_SERVICES_ORIGIN} from '../../settings/settings';
import {renderPage} from './renderPage';

const HELP_CENTER = /^helpCenter\/([\w-]+)\//;
const isLegalPage = (path: string) => ['privacyPolicy', 'termsOfUse', 'subscriptionTerms'].includes(path);

/** Whether the page comes with the app, in place of one on the web. */
export const isPackagedPage = (url: string) => url.startsWith(`${LOCAL_SERVICES_ORIGIN}/`);

/** The HTML text of a packaged page; there is one without a network, too. */
export async function readPackagedPage(url: string): Promise<string> {
  const {pathname, searchParams} = new URL(url);
  const path = pathname.slice(1);
  if (isLegalPage(path)) {
    const {legalPages} = await import('#demo/pages/legalPages');
    const language = searchParams.get('lang') === 'de' ? 'de' : 'en';
    return renderPage(legalPages[path as keyof typeof legalPages][language], language, true);
  }
  const {awards, community} = await import('#demo/pages/clubPages');
  const club = path === 'discordCommunity' ? community : awards[path.replace(/^awards\//, '')];
  if (club) return renderPage(club, 'en');
  const {moviePages} = await import('#demo/pages/moviePages');
  const movie = moviePages[path.replace(/^movies\//, '')];
  if (movie) return renderPage(movie, 'en');
  const language = HELP_CENTER.exec(path)?.[1];
  const {default: helpPages} = await import('#demo/pages/helpPages.json');
  if (language && Object.hasOwn(helpPages, language)) {
    const {faq, helpCenter} = helpPages[language as keyof typeof helpPages];
    return renderPage(path.endsWith('/faq') ? faq : helpCenter, language);
  }
  return renderPage({title: 'This page does not exist', sections: []}, 'en');
}
