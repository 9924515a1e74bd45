import {withoutCredentials} from '#/analytics/withoutCredentials';
import {AppConstants} from '#/core/constants/AppConstants';
import {EDeepLinkAction} from '#/core/constants/enumerations/EDeepLinkAction';
import {dispatch, getState} from '#/core/store/appStore';
import {LINK_PLAYER_PLACES} from '#/features/attribution/attributionData';
import {isDocumentId} from '#/features/attribution/links/isDocumentId';
import {stripLinkCredentials} from '#/features/attribution/links/linkParameters';
import {selectorLastUnFinishedSeries} from '#/features/library/history/continueWatchingSeries';
import {logPq} from '#/features/support/quality/logPq';
import {isDeepLinkScreen} from '#/navigation/links/deepLinkScreens';
import {readQuery} from '#/platform/links/readQuery';
import {setPendingPlayerRedirect, setPendingScreenRedirect, setPqFormPendingCrm} from '#/state/app/appSlice';

type Query = Partial<Record<string, string>>;

const FORM_TRIGGERS = ['crm1', 'crm2', 'crm3'];

function playSeries(videoId: string | null | undefined) {
  if (!isDocumentId(videoId)) return;
  const place = LINK_PLAYER_PLACES.RUNNING_INSTALL;
  dispatch(setPendingPlayerRedirect({videoId, place, deferred: false}));
}

/** The query comes from outside: what isn't known here does nothing. */
const actions: Partial<Record<string, (query: Query) => void>> = {
  [EDeepLinkAction.NAVIGATE_TO]({screen, series_id}) {
    if (screen && isDeepLinkScreen(screen)) dispatch(setPendingScreenRedirect({screen}));
    else playSeries(series_id);
  },
  [EDeepLinkAction.CONTINUE_WATCHING]: () => playSeries(selectorLastUnFinishedSeries(getState())),
  /** The one that messages ask for is the form about the app's quality. */
  [EDeepLinkAction.OPEN_MODAL]({trigger = '', source}) {
    if (FORM_TRIGGERS.includes(trigger))
      dispatch(setPqFormPendingCrm({trigger, source: source === 'email' ? 'email' : 'push'}));
  },
};

/** Does what a link in a message asks for. Other links are left to attribution. */
export function handleDeeplink(deepLinkUrl: string | null | undefined) {
  const isCustomerIODeepLink = deepLinkUrl?.includes(AppConstants.MESSAGING_LINK_MARKER) ?? false;
  logPq('deeplink: url received', {
    deepLinkUrl: stripLinkCredentials(deepLinkUrl ?? ''),
    isCustomerIODeepLink,
  });
  if (!deepLinkUrl || !isCustomerIODeepLink) return;
  const query = readQuery(deepLinkUrl);
  logPq('deeplink: parsed params', withoutCredentials(query));
  const {action = ''} = query;
  if (Object.hasOwn(actions, action)) actions[action]?.(query);
}
