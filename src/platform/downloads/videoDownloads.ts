import {createMemoryBackedStore} from '../keyValueStore/createMemoryBackedStore';
import {type Downloader} from './Downloader';
import {DownloadQueue} from './DownloadQueue';
import {storedVideos} from './storedVideos';

export const videoDownloads: Downloader = new DownloadQueue(
  storedVideos,
  createMemoryBackedStore('download-tasks'),
);
