import {defineRequest} from '#/core/store/defineRequest';

export const toggleConfigModeRequest = defineRequest<{isTester: boolean}>('cheats/handleToggleConfigMode');
