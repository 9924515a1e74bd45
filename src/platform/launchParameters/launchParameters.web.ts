import {readQuery} from '../links/readQuery';

/** The query of the page's address: /?skipOnboarding=true&c_enable_movies=true */
export const launchParameters = {
  read: () => readQuery(location.search),
};
