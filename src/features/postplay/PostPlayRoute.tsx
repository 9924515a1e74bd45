import {type ComponentType, useState} from 'react';

import {lazyScreen} from '#/navigation/lazyScreen';
import {type PostPlayParams} from '#/navigation/RouteParams';

type Props = {route: {params: PostPlayParams}};

let Loaded: ComponentType<Props> | undefined;

/** Before the series ends, so that nothing comes between it and what follows. */
export async function loadPostPlay() {
  Loaded ??= (await import('./PostPlayScreen')).PostPlayScreen;
  return Loaded;
}

const LazyPostPlay = lazyScreen(loadPostPlay);

export function PostPlayRoute(props: Props) {
  const [Screen] = useState(() => Loaded ?? LazyPostPlay);
  return <Screen {...props} />;
}
