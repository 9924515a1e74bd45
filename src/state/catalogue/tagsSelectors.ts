import {type RootState} from '#/core/store/RootState';

/** Hidden tags too. */
export const selectorAllTags = (state: RootState) => state.Tags.tags;
export const selectorTagColorMap = (state: RootState) => state.Tags.tagColorMap;
