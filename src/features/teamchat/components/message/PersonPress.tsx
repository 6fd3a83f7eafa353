import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { ErrorMsg } from '@/core/api/ErrorMsg';
import { haptic } from '@/core/helpers/haptic';
import { watchCurrentScreen } from '@/core/navigation/navigationService';
import { useAppSelector } from '@/core/store/store';
import { Press } from '@/design/buttons/Press';
import { getTranslator } from '@/i18n/getTranslator';
import type { TeamchatUser } from '@/model/teamChat';
import { startChat } from '../../actions/startChat';
import { isHasDirectWithUser } from '../../state/selectDirects';

type Props = {
  /** Without a user it is not pressable, since there is no chat to open. */
  user?: TeamchatUser;
  onLongPress?: () => void;
  /** Hides it from screen readers, when the name beside it opens the same chat. */
  isHidden?: boolean;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
};

async function openChatWith(user: TeamchatUser) {
  haptic.medium();
  const isWanted = watchCurrentScreen();
  try {
    await startChat(user);
  } catch (failure) {
    if (isWanted()) ErrorMsg.showWithRetry(getTranslator(), failure, () => void openChatWith(user));
  }
}

/** Makes a colleague's picture or name pressable: it opens the direct chat. */
export function PersonPress({ user, onLongPress, isHidden, style, children }: Props) {
  // No chat can be begun with a colleague who has left the workspace.
  const isOutOfReach = useAppSelector((state) => !!user?.isDeleted && !isHasDirectWithUser(state, user.id));
  if (!user || isOutOfReach) return <View style={style}>{children}</View>;
  return (
    <Press onPress={() => void openChatWith(user)} onLongPress={onLongPress} isHidden={isHidden} style={style}>
      {children}
    </Press>
  );
}
