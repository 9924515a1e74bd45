import {type ConversionData} from '#/core/records/ConversionData';
import {type AppDispatch, type RootState} from '#/core/store/RootState';
import {selecterConversionData} from '#/state/profile/userSelectors';
import {setConversionData, setOnboardingFinished} from '#/state/profile/userSlice';

import {hasTarget} from '../conversionDataRules';
import {clearConversionData} from './clearConversionData';

type LoginLink = ConversionData & {email: string; custom_token: string};

export const isLoginLink = (record: ConversionData): record is LoginLink =>
  Boolean(record.email && record.custom_token);

let waiting: ConversionData | undefined;

/** The viewer is still being asked about the account. */
export const isWaitingForLogin = (record: ConversionData) => record === waiting;

/** Offers the account that the link names. What else it names is opened afterwards, whatever comes of it. */
export const logInByLink =
  ({email, custom_token: customToken, content_id, ...rest}: LoginLink) =>
  (dispatch: AppDispatch, getState: () => RootState) => {
    const next = {...rest, series_id: content_id || rest.series_id};
    waiting = next;
    // What the viewer came for outlives the app, which they may close at the question.
    dispatch(setConversionData(next));
    function goOn() {
      dispatch(setOnboardingFinished(true));
      const pending = selecterConversionData(getState());
      // A link that came meanwhile goes first.
      const isFree = pending === next || !hasTarget(pending ?? {});
      if (isFree) dispatch(hasTarget(next) ? setConversionData({...next}) : clearConversionData());
    }
    // Few viewers need its code.
    import('#/features/identity/signIn/hanldeWeb2AppLogin').then(
      ({hanldeWeb2AppLogin}) => hanldeWeb2AppLogin({email, customToken, successCb: goOn, failedCb: goOn}),
      goOn,
    );
  };
