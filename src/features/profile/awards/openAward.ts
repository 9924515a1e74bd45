import {Navigation} from '#/navigation/Navigation';
import {Modal} from '#/navigation/Navigators';

import {logListItem} from '../account/logListItem';
import {type Award} from './awardsData';

export function openAward({label, url}: Award) {
  logListItem(label);
  Navigation.navigate({routeName: Modal.WEB_VIEW_SCREEN, params: {uri: url, title: label}});
}
