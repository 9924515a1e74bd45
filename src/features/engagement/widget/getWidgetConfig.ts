import {getWidgetData} from '#/analytics/remoteConfig/remoteConfigGetters';
import {type RootState} from '#/core/store/RootState';
import {selectorIsRemoteConfigInit} from '#/state/app/appSelectors';
import {selectorIsTestConfig} from '#/state/qa/cheatsSelectors';

const OFF = {enableWidget: false, showInNew: false};

/** Off until the configuration is there; testers don't wait for it. */
export const getWidgetConfig = (state: RootState) =>
  selectorIsRemoteConfigInit(state) || selectorIsTestConfig(state) ? getWidgetData() : OFF;
