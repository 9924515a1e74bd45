import {type ComponentType} from 'react';

import {type PlayerRouteParams} from '#/core/records/PlayerRouteParams';
import {type SeriesRecord} from '#/core/records/SeriesRecord';

export type PlayerOverlayProps = {series: SeriesRecord; route: PlayerRouteParams};

export type PlayerOverlay = {name: string; Overlay: ComponentType<PlayerOverlayProps>};
