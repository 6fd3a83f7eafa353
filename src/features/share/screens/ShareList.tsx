/*
 * Stacks the header above the conversations of status `OPEN`, on a themed background that fills
 * the screen. Neither child gets a handler or a selection from here.
 */
import { View, type ViewStyle } from 'react-native';
import { useColours } from '@/design/theme/useColours';
import { Conversations } from '@/features/inbox/components/list/Conversations';
import { InboxHeader } from '../components/InboxHeader';

/** The list of conversations to share with. */
export function ShareList() {
  const backgroundColor = useColours().ground;
  return (
    <View style={[$screen, { backgroundColor }]}>
      <InboxHeader />
      <Conversations status="OPEN" />
    </View>
  );
}

const $screen: ViewStyle = { flex: 1 };
