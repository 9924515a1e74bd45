import {getOnboardingLateAttributionVariant} from '#/analytics/remoteConfig/remoteConfigGetters';
import {type RootState} from '#/core/store/RootState';
import {usePageRequest} from '#/features/catalogue/loading/usePageRequest';
import {
  getOnboardingLateAttributionSeries,
  getPersonalCollectionOnboardingSeries,
} from '#/features/library/recommendations/getOnboardingSeries';
import {selectorOnboardingLateAttribution} from '#/state/app/appSelectors';
import {
  selectorOnboardingLateAttributionSeries,
  selectorPersonalCollectionOnboardingSeries,
} from '#/state/library/recommendedSeriesSelectors';
import {selectorPersonalCollectionSeriesIds} from '#/state/profile/userSelectors';

/** A link's series leads the pick, a link's collection takes its place. Both are there when the pick comes. */
export function useLinkedPicks() {
  usePageRequest(
    state => {
      const seriesId = selectMissingSeriesId(state);
      return seriesId && `onboarding series ${seriesId}`;
    },
    () => async (dispatch, getState) => {
      const seriesId = selectMissingSeriesId(getState());
      if (seriesId) await dispatch(getOnboardingLateAttributionSeries({seriesId}));
    },
  );
  usePageRequest(
    state => {
      const ids = selectorPersonalCollectionSeriesIds(state);
      const isThere = selectorPersonalCollectionOnboardingSeries(state).some(({videoId}) =>
        ids.includes(videoId),
      );
      return ids.length === 0 || isThere ? null : `onboarding collection ${ids.join()}`;
    },
    () => (dispatch, getState) =>
      dispatch(
        getPersonalCollectionOnboardingSeries({
          seriesIds: [...selectorPersonalCollectionSeriesIds(getState())],
        }),
      ),
  );
}

function selectMissingSeriesId(state: RootState) {
  const held = selectorOnboardingLateAttribution(state);
  const isThere = selectorOnboardingLateAttributionSeries(state)?.videoId === held?.seriesId;
  return held && !isThere && getOnboardingLateAttributionVariant() === 'B' ? held.seriesId : null;
}
