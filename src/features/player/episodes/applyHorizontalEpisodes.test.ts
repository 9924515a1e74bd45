import {type EpisodeRecord} from '#/core/records/EpisodeRecord';

import {applyHorizontalEpisodes} from './applyHorizontalEpisodes';

test('episodes take the landscape copy of their number whole, and keep their subtitles', () => {
  const episode = (position: number, fields: Partial<EpisodeRecord>) =>
    ({id: '', chapterId: `e${position}`, position, ...fields}) as EpisodeRecord;
  const upright = [1, 2].map(position => episode(position, {videoUrl: 'upright', subs: {en: 'upright'}}));
  const [first, second] = applyHorizontalEpisodes(upright, [episode(1, {vid: 'wide'}), episode(2, {})]);
  expect(first).toEqual({...upright[0], videoUrl: undefined, vid: 'wide', isHorizontal: true});
  expect(second).toBe(upright[1]);
});
