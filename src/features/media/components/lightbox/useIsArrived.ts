import { type NavigationProp, type ParamListBase, useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationEventMap } from '@react-navigation/native-stack';
import { useEffect, useEffectEvent, useState } from 'react';
import { platformName } from '@/platform/deviceInfo';

type Stack = NavigationProp<ParamListBase, string, string | undefined, never, object, NativeStackNavigationEventMap>;

/** Whether the opening animation of the screen has ended. In the browser there is none. */
export function useIsArrived(onArrived: () => void): boolean {
  const navigation = useNavigation<Stack>();
  const [isArrived, setIsArrived] = useState(platformName === 'web');
  const tell = useEffectEvent(onArrived);

  useEffect(() => {
    if (isArrived) return tell();
    return navigation.addListener('transitionEnd', ({ data }) => {
      if (!data.closing) setIsArrived(true);
    });
  }, [isArrived, navigation]);

  return isArrived;
}
