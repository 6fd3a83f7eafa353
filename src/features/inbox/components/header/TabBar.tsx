import { type NavigationProp, type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { View, type ViewStyle } from 'react-native';
import { haptic } from '@/core/helpers/haptic';
import type { InnerRouteParams } from '@/core/navigation/types';
import { useAppSelector } from '@/core/store/store';
import { Motion } from '@/design/motion/Motion';
import { useColours } from '@/design/theme/useColours';
import type { InboxRoute } from '../../logic/getInboxRoutes';
import { getIsTabBarVisible } from '../../state/selectors';
import { TabItem, type TabLayout } from './TabItem';

type Props = { routes: InboxRoute[]; index: number; onIndexChange: (position: number) => void };

/** In ms. A second press on a tab within this time is ignored. */
const WAIT = 400;

/** The status tabs. */
export function TabBar({ routes, index, onIndexChange }: Props) {
  const { ink, surface } = useColours();
  const isVisible = useAppSelector(getIsTabBarVisible);
  const [layouts, setLayouts] = useState<Record<number, TabLayout>>({});
  const lastPress = useRef({ time: 0, position: index });
  useStatusParameter({ routes, onIndexChange });

  const press = (position: number) => {
    const { time, position: last } = lastPress.current;
    const isRepeated = position === last && Date.now() - time < WAIT;
    lastPress.current = { time: Date.now(), position };
    if (isRepeated) return;
    haptic.light();
    onIndexChange(position);
  };

  if (!isVisible) return null;
  const { x, width } = layouts[index] ?? { x: 0, width: 0 };
  const $line = { borderBottomColor: surface };
  const $color = { backgroundColor: ink };
  return (
    <View role="tablist" style={[$row, $line]}>
      {routes.map(({ key: status, title }, position) => (
        <TabItem
          key={status}
          title={title}
          isActive={position === index}
          onPress={() => press(position)}
          setLayout={(layout) => setLayouts((known) => ({ ...known, [position]: layout }))}
        />
      ))}
      <Motion style={[$indicator, $color, { left: x, width }]} />
    </View>
  );
}

/**
 * Other screens choose a tab with the route's `status` parameter. It is cleared, so that the same value works again.
 */
function useStatusParameter({ routes, onIndexChange }: Omit<Props, 'index'>) {
  const navigation = useNavigation<NavigationProp<InnerRouteParams, 'Inbox'>>();
  const { status } = useRoute<RouteProp<InnerRouteParams, 'Inbox'>>().params ?? {};
  const changeTab = useEffectEvent(() => {
    if (!status) return;
    const wanted = Math.max(
      0,
      routes.findIndex(({ key }) => key === status),
    );
    // Also for the present tab: the drawer may have replaced its list by the spam or the trash.
    onIndexChange(wanted);
    navigation.setParams({ status: undefined });
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: runs for a new parameter only
  useEffect(() => changeTab(), [status]);
}

const $row: ViewStyle = {
  flexDirection: 'row',
  marginHorizontal: 16,
  marginTop: 10,
  borderBottomWidth: 1,
  zIndex: 1,
};
const $indicator = {
  position: 'absolute' as const,
  bottom: -0.5,
  height: 2,
  transitionProperty: ['left' as const, 'width' as const],
  transitionDuration: 300,
};
