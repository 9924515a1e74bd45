import {createSlice} from '@reduxjs/toolkit';

import {type TagRecord} from '#/core/records/TagRecord';
import {fieldSetters} from '#/core/store/fieldSetters';
import {type SlicePersistence} from '#/core/store/SlicePersistence';

import {getAllTagsRequest} from './tagsRequests';

type TagsState = {
  tags: TagRecord[];
  /** Each tag's place in the palette on this device, by `tagId`. */
  tagColorMap: Partial<Record<string, number>>;
  error: boolean;
};

declare module '#/core/store/RootState' {
  interface RootState {
    Tags: TagsState;
  }
}

const initialState: TagsState = {tags: [], tagColorMap: {}, error: false};

export const tagsPersistence: SlicePersistence<TagsState> = {
  fields: {
    tags: 'cache',
    tagColorMap: 'kept',
    error: 'transient',
  },
};

export const {
  name: tagsName,
  reducer: tagsReducer,
  actions: {setTagColorMap},
} = createSlice({
  name: 'Tags',
  initialState,
  reducers: {setTagColorMap: fieldSetters<TagsState>()('tagColorMap')},
  extraReducers: builder =>
    builder
      .addCase(getAllTagsRequest.pending, state => {
        state.error = false;
      })
      .addCase(getAllTagsRequest.fulfilled, (state, {payload}) => {
        state.tags = payload;
      })
      .addCase(getAllTagsRequest.rejected, state => {
        state.error = true;
      }),
});
