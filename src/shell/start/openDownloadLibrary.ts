import {Navigation} from '#/navigation/Navigation';
import {Modal} from '#/navigation/Navigators';

/** An offline start comes here before there is anything that could navigate. */
export const openDownloadLibrary = () =>
  Navigation.whenReady(() => Navigation.navigate({routeName: Modal.DOWNLOAD_LIBRARY}));
