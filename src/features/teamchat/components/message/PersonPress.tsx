import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { haptic } from '@/core/helpers/haptic';
import { Press } from '@/design/buttons/Press';
import type { TeamchatUser } from '@/model/teamChat';
import { startChat } from '../../actions/startChat';

type Props = {
  /** Nobody: there is no chat to open. */
  user?: TeamchatUser;
  onLongPress?: () => void;
  /** The name beside it does the same. */
  isHidden?: boolean;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
};

/** Leads from a colleague's picture or name to the chat with them. */
export function PersonPress({ user, onLongPress, isHidden, style, children }: Props) {
  if (!user) return <View style={style}>{children}</View>;
  const press = () => {
    haptic.medium();
    startChat(user).catch(() => haptic.error());
  };
  return (
    <Press onPress={press} onLongPress={onLongPress} isHidden={isHidden} style={style}>
      {children}
    </Press>
  );
}
