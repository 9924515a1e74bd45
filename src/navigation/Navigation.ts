import {createNavigationContainerRef, StackActions} from '@react-navigation/native';

import {dispatch} from '#/core/store/appStore';
import {type ScreenInView, setScreenInView} from '#/state/app/modalsSlice';

import {HOME_SUBTABS, Series, Tabs} from './Navigators';
import {type RootStackParams, type RouteParams} from './RouteParams';

/** A route with its parameters. Routes of inner navigators are named by `screen` and `params` of the outer one. */
type Target = {
  [Name in keyof RouteParams]: undefined extends RouteParams[Name]
    ? {routeName: Name; params?: RouteParams[Name]}
    : {routeName: Name; params: RouteParams[Name]};
}[keyof RouteParams];

/** The one navigation container. Not ready before it is mounted. */
export const navigationRef = createNavigationContainerRef<RouteParams>();

/** The library follows each object that names an inner route only once, and callers may hand over one they keep. */
function renew(params: object | undefined): object | undefined {
  if (!params || !('screen' in params)) return params;
  const inner = 'params' in params ? {params: renew(params.params as object | undefined)} : {};
  return {...params, ...inner};
}

/** Navigates for code that is no screen. Does nothing while there is no container. */
class NavigationRef {
  private lastKnownRouteName: string | undefined;

  /** Waits for the container, if there is none yet. */
  whenReady(run: () => void) {
    if (navigationRef.isReady()) return run();
    const stopWaiting = navigationRef.addListener('ready', () => {
      stopWaiting();
      run();
    });
  }

  /** The tabs are there only once: the way to them leads back. */
  navigate({routeName, params}: Target) {
    // The library's own signature can't take a union of routes.
    const navigate = navigationRef.navigate as (name: string, params?: object, how?: {pop: boolean}) => void;
    change(() => navigate(routeName, renew(params), {pop: routeName === Tabs.ROOT}));
  }

  /** The route becomes the only one. */
  reset({routeName, params}: Target) {
    change(() => navigationRef.reset({index: 0, routes: [{name: routeName, params: renew(params)}]}));
  }

  /** Whether the outermost stack holds the route, shown or covered. */
  has(name: keyof RootStackParams) {
    const state = navigationRef.isReady() ? navigationRef.getRootState() : undefined;
    return state?.routes.some(route => route.name === name) ?? false;
  }

  /** What is shown stays, and the way back ends at the route. */
  putBeneath(name: keyof RootStackParams) {
    const state = navigationRef.isReady() ? navigationRef.getRootState() : undefined;
    if (!state || this.has(name)) return;
    navigationRef.resetRoot({...state, index: state.index + 1, routes: [{key: name, name}, ...state.routes]});
  }

  replace({routeName, params}: Target) {
    change(() => navigationRef.dispatch(StackActions.replace(routeName, renew(params))));
  }

  popToTop() {
    change(() => navigationRef.dispatch(StackActions.popToTop()));
  }

  goBack() {
    change(() => navigationRef.dispatch(StackActions.pop()));
  }

  getCurrentRoute() {
    return navigationRef.isReady() ? navigationRef.getCurrentRoute() : undefined;
  }

  getCurrentRouteName(): string | undefined {
    return this.getCurrentRoute()?.name;
  }

  canGoBack() {
    return navigationRef.isReady() && navigationRef.canGoBack();
  }

  updateLastKnownRouteName() {
    this.lastKnownRouteName = this.getCurrentRouteName() || this.lastKnownRouteName;
  }

  /** Survives the screens: a crash is reported with the place where it happened. */
  getLastKnownRouteName() {
    return this.lastKnownRouteName;
  }
}

export const Navigation = new NavigationRef();

const HOME_ROUTES: readonly (string | undefined)[] = [Tabs.HOME, ...HOME_SUBTABS];

export const isOnHomeRoute = () => HOME_ROUTES.includes(Navigation.getCurrentRouteName());

function findScreenInView(): ScreenInView | null {
  if (Navigation.has(Series.ROOT)) return 'player';
  if (isOnHomeRoute()) return 'home';
  const front = navigationRef.getRootState()?.routes.at(-1);
  if (front?.name !== Tabs.ROOT) return front?.name ?? null;
  const {routes = [], index = 0} = front.state ?? {};
  return routes[index]?.name ?? null;
}

const tellScreenInView = () => void dispatch(setScreenInView(findScreenInView()));
navigationRef.addListener('ready', tellScreenInView);
navigationRef.addListener('state', tellScreenInView);

/** Who asks what is in front hears of it before the next screen is drawn. */
function change(navigate: () => void) {
  if (!navigationRef.isReady()) return;
  navigate();
  tellScreenInView();
}
