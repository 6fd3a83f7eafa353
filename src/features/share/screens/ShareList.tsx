import { View, type ViewStyle } from 'react-native';
import { adaptable } from '@/design/theme/adaptable';
import { colors } from '@/design/theme/colors';
import { useTheme } from '@/design/theme/useTheme';
import { Conversations } from '@/features/inbox/components/list/Conversations';
import { ConversationStatus } from '@/model/conversation';
import { InboxHeader } from '../components/InboxHeader';

/** To whom does it go? */
export function ShareList() {
  const backgroundColor = adaptable(useTheme().key, colors.lunar.dark60, colors.greyscale.white);
  return (
    <View style={[$screen, { backgroundColor }]}>
      <InboxHeader />
      <Conversations status={ConversationStatus.Open} />
    </View>
  );
}

const $screen: ViewStyle = { flex: 1 };
