import {type RefObject, useEffect} from 'react';
import {type ScrollView} from 'react-native';

import {deviceEvents} from '#/platform/deviceEvents/deviceEvents';

/** Between two turns, in milliseconds. A touchpad goes on telling of one swipe for a while. */
const PAUSE = 150;

/** One page a turn of the wheel. By itself the browser goes back again: a notch is much less than half a page. */
export function useWheelPaging(list: RefObject<ScrollView | null>, isEnabled: boolean) {
  useEffect(() => {
    const element = list.current?.getScrollableNode() as HTMLElement;
    let lastTold = -Infinity;
    function turnPage(event: WheelEvent) {
      if (event.ctrlKey) return;
      event.preventDefault();
      const isNewTurn = event.timeStamp - lastTold > PAUSE;
      lastTold = event.timeStamp;
      if (isEnabled && isNewTurn && event.deltaY !== 0)
        deviceEvents.emit('qv:playerScrollEpisode', {direction: event.deltaY < 0 ? 'up' : 'down'});
    }
    element.addEventListener('wheel', turnPage, {passive: false});
    return () => element.removeEventListener('wheel', turnPage);
  }, [list, isEnabled]);
}
