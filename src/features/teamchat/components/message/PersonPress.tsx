import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { haptic } from '@/core/helpers/haptic';
import { Press } from '@/design/buttons/Press';
import type { TeamchatUser } from '@/model/teamChat';
import { startChat } from '../../actions/startChat';

type Props = {
  /** Without a user it is not pressable, since there is no chat to open. */
  user?: TeamchatUser;
  onLongPress?: () => void;
  /** Hides it from screen readers, when the name beside it opens the same chat. */
  isHidden?: boolean;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
};

/** Makes a colleague's picture or name pressable: it opens the direct chat. */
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
