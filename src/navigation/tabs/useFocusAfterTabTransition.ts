import {useEffect, useState} from 'react';
import {useNavigation} from '@react-navigation/native';

import {getIsTabTransitionRunning, subscribeToTabTransition} from './tabTransition';

/**
 * Whether the viewer looks at the calling screen, for what has to stop when it is left: its scene stays where it is. It
 * follows when the change of screens has been drawn, and a change of tabs has ended. `useIsFocused` would draw with it.
 */
export function useFocusAfterTabTransition() {
  const navigation = useNavigation();
  const [isFocused, setIsFocused] = useState(navigation.isFocused);
  useEffect(() => {
    const follow = () => {
      if (!getIsTabTransitionRunning()) setIsFocused(navigation.isFocused());
    };
    follow();
    const ends = [
      navigation.addListener('focus', follow),
      navigation.addListener('blur', follow),
      subscribeToTabTransition(follow),
    ];
    return () => ends.forEach(end => end());
  }, [navigation]);
  return isFocused;
}
