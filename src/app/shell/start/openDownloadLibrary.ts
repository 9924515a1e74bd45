import {Navigation} from '#/app/navigation/Navigation';
import {Modal} from '#/app/navigation/Navigators';

/** An offline start comes here before there is anything that could navigate. */
export const openDownloadLibrary = () =>
  Navigation.whenReady(() => Navigation.navigate({routeName: Modal.DOWNLOAD_LIBRARY}));
