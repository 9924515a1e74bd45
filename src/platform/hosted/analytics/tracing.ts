export {tracing} from './sentry';
