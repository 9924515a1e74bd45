// One file for all: a browser loads forms and their rules with the first of them, and never at the start.
export {ChoseAccountScreen} from './ChoseAccountScreen';
export {ResetPasswordScreen} from './ResetPasswordScreen';
export {SignInEmailVerifyScreen} from './SignInEmailVerifyScreen';
export {SignInScreen} from './SignInScreen';
export {SignInWithEmailScreen} from './SignInWithEmailScreen';
export {SignUpWithEmailScreen} from './SignUpWithEmailScreen';
