export {getDeviceId, Identify, identify, init, setUserId, track} from '@amplitude/analytics-browser';
