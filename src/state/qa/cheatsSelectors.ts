import {type RootState} from '#/core/store/RootState';

export const selectorCheatsEnabled = (state: RootState) => state.Cheats.cheatsEnabled;
export const selectorIsTester = (state: RootState) => state.Cheats.isTester;
export const selectorIsChooseTimeFlowShown = (state: RootState) => state.Cheats.isChooseTimeFlowShown;
export const selectorUseServerTimeModalVisible = (state: RootState) => state.Cheats.useServerTimeModalVisible;
export const selectorIsTestConfig = (state: RootState) => state.Cheats.isTestConfig;
export const selectorIncludeStageSeries = (state: RootState) => state.Cheats.includeStageSeries;
export const selectorPlayerFailHost = (state: RootState) => state.Cheats.playerFailHost;
export const selectorPlayerFailSilent = (state: RootState) => state.Cheats.playerFailSilent;
