import {AnalyticsModule} from '#/analytics/AnalyticsModule';
import {useAppDispatch, useAppSelector} from '#/core/store/hooks';
import {hapticFeedbackLight} from '#/platform/haptics/hapticFeedback';
import {selectorBannerVideoMuted} from '#/state/home/mainScreenSelectors';
import {setBannerVideoMuted} from '#/state/home/mainScreenSlice';

/** The sound of the clips at the top of Home, off until the viewer wants it. */
export function useBannerSound() {
  const dispatch = useAppDispatch();
  const isMuted = useAppSelector(selectorBannerVideoMuted);
  function toggleSound() {
    hapticFeedbackLight();
    AnalyticsModule.getInstance().logEvent('setting_updated', {id: 'sound', value: isMuted ? 'on' : 'off'});
    dispatch(setBannerVideoMuted(!isMuted));
  }
  return {isMuted, toggleSound};
}
