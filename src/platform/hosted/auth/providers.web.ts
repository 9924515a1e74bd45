export {appleSignIn, facebookLogin, googleSignIn} from './missingProviders';
