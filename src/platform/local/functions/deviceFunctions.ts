import {LOCAL_SERVICES_KEY} from '../../settings/settings';
import {forUsers, serverNow, type FunctionHandler} from './functionServer';

const serverTime: FunctionHandler = ({headers}) =>
  headers.get('Authorization') === `Bearer ${LOCAL_SERVICES_KEY}`
    ? {body: {timestamp: serverNow()}}
    : {status: 401, body: {error: 'UNAUTHENTICATED'}};

let requestCount = 0;
const collectEvents: FunctionHandler = ({headers}) =>
  headers.get('X-Write-Key') === LOCAL_SERVICES_KEY
    ? {body: {request_id: `local-${++requestCount}`}}
    : {status: 401, body: {code: 'invalid_write_key'}};

export const deviceFunctions = {
  serverTime,
  countryDetection: forUsers(() => ({body: {country: 'de', region: 'by'}})),
  'ostravineEvents/v1/events': collectEvents,
  'ostravineEvents/v1/event': collectEvents,
} satisfies Record<string, FunctionHandler>;
