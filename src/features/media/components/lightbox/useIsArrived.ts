import { type NavigationProp, type ParamListBase, useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationEventMap } from '@react-navigation/native-stack';
import { useEffect, useEffectEvent, useState } from 'react';
import { platformName } from '@/platform/deviceInfo';

type Stack = NavigationProp<ParamListBase, string, string | undefined, never, object, NativeStackNavigationEventMap>;

/** Milliseconds after which every opening animation has ended. */
const LONGEST = 1000;

/** Whether the opening animation of the screen has ended. In the browser there is none. */
export function useIsArrived(onArrived: () => void): boolean {
  const navigation = useNavigation<Stack>();
  const [isArrived, setIsArrived] = useState(platformName === 'web');
  const tell = useEffectEvent(onArrived);

  useEffect(() => {
    if (isArrived) return tell();
    const arrive = () => setIsArrived(true);
    // If the code of the screen loads late, the animation can end before this listens.
    const timer = setTimeout(arrive, LONGEST);
    const unsubscribe = navigation.addListener('transitionEnd', ({ data }) => {
      if (!data.closing) arrive();
    });
    return () => {
      clearTimeout(timer);
      unsubscribe();
    };
  }, [isArrived, navigation]);

  return isArrived;
}
