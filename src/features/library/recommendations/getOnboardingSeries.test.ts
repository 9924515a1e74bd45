import {initRemoteConfigWithDefaults} from '#/analytics/remoteConfig/initRemoteConfigWithDefaults';
import {createAppStore} from '#/shell/store/createAppStore';

import {getRecommendedOnboardingSeries} from './getOnboardingSeries';

const {documents, remoteConfig} = localServices;

test('who likes a kind that few others like is still offered something', async () => {
  const config = {personalisation: true, minLikes: 1_000};
  remoteConfig.update({onboarding_personalization: JSON.stringify(config)});
  await initRemoteConfigWithDefaults();
  const template = await documents.get('series/clause_nine');
  for (let index = 0; index < 10; index++) {
    const videoId = `niche_${index}`;
    await documents.set(`series/${videoId}`, {
      ...template,
      id: videoId,
      videoId,
      tags: ['niche'],
      likes: index,
    });
  }
  const {store} = createAppStore();
  await store.dispatch(getRecommendedOnboardingSeries({seriesIds: [], tagsIds: ['niche'], pickForMe: false}));
  expect(store.getState().RecommendedSeries.onboardingSeries).toHaveLength(7);
});
