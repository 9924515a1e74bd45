/** One client: the browser's has functions of the same names. */
export {getDeviceId, Identify, identify, init, setUserId, track} from '@amplitude/analytics-react-native';
