import {createKeyValueStore} from '../keyValueStore/keyValueStore';
import {type Downloader} from './Downloader';
import {DownloadQueue} from './DownloadQueue';
import {storedVideos} from './storedVideos';

export const videoDownloads: Downloader = new DownloadQueue(
  storedVideos,
  createKeyValueStore({id: 'download-tasks'}),
);
