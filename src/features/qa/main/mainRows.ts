import {dispatch} from '#/core/store/appStore';
import {selectorSessionCounter, selectorUser} from '#/state/profile/userSelectors';
import {setSessionCounter} from '#/state/profile/userSlice';
import {selectorIncludeStageSeries, selectorIsTestConfig, selectorIsTester} from '#/state/qa/cheatsSelectors';
import {setIncludeStageSeries, setIsTester, setUseServerTimeModalVisible} from '#/state/qa/cheatsSlice';

import {handleToggleConfigMode} from '../configuration/handleToggleConfigMode';
import {type CheatsRow} from '../rows/CheatsRow';
import {recommendAfterExit, recommendForHome} from './aiRecommendations';
import {refreshMainScreen} from './refreshMainScreen';
import {resetSignedInState} from './resetSignedInState';

export const viewerRows: readonly CheatsRow[] = [
  {id: 'user', kind: 'text', label: state => `User ID: ${selectorUser(state)?.userId ?? 'no user'}`},
];

export const mainRows: readonly CheatsRow[] = [
  {id: 'reset_user', kind: 'button', label: 'Reset signed-in state', action: resetSignedInState},
  {id: 'refresh_home', kind: 'button', label: 'Refresh main screen', action: refreshMainScreen},
  {id: 'ai_home', kind: 'button', label: 'AI: Main Screen Recommendations', action: recommendForHome},
  {id: 'ai_exit', kind: 'button', label: 'AI: Exit Recommendations', action: recommendAfterExit},
  {
    id: 'app_time',
    kind: 'button',
    label: "Change the app's time",
    action({close}) {
      close();
      dispatch(setUseServerTimeModalVisible(true));
    },
  },
  {
    id: 'session',
    kind: 'input',
    label: 'Session',
    value: state => String(selectorSessionCounter(state)),
    buttons: ['Set', 'Next'],
    actions: [
      text => {
        if (/^\d+$/.test(text)) dispatch(setSessionCounter(Number(text)));
      },
      () => dispatch((_, getState) => dispatch(setSessionCounter(selectorSessionCounter(getState()) + 1))),
    ],
  },
  {
    id: 'test_config',
    kind: 'switch',
    label: 'Test configuration',
    value: selectorIsTestConfig,
    action: isTester => dispatch(handleToggleConfigMode({isTester})),
  },
  {
    id: 'stage_series',
    kind: 'switch',
    label: 'Unreleased series',
    value: selectorIncludeStageSeries,
    action: isOn => dispatch(setIncludeStageSeries(isOn)),
  },
  {
    id: 'version_banner',
    kind: 'switch',
    label: 'Version banner for automated tests',
    value: selectorIsTester,
    action: isOn => dispatch(setIsTester(isOn)),
  },
];
