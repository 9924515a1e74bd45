import {useEffect} from 'react';

import {useAppDispatch, useAppSelector} from '#/core/store/hooks';
import {selectorAllTags, selectorTagColorMap} from '#/state/catalogue/tagsSelectors';
import {setTagColorMap} from '#/state/catalogue/tagsSlice';

import {pickTagColor} from './tagColors';

/** Gives each tag a colour once: it keeps it wherever it is shown. */
export function useSetTagsColor() {
  const dispatch = useAppDispatch();
  const tags = useAppSelector(selectorAllTags);
  const colors = useAppSelector(selectorTagColorMap);
  useEffect(() => {
    const added = tags.filter(({tagId}) => colors[tagId] === undefined);
    if (added.length === 0) return;
    const picked = Object.fromEntries(added.map(({tagId}) => [tagId, pickTagColor()]));
    dispatch(setTagColorMap({...colors, ...picked}));
  }, [colors, dispatch, tags]);
}
