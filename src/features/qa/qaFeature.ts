import {type Feature} from '#/navigation/Feature';

import {TesterTools} from './access/TesterTools';

export const qaFeature: Feature = {Overlay: TesterTools};
