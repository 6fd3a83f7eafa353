/*
 * Shows small marks: channel icons, tab icons, unread counters, pills and the pointer. The channel
 * and tab samples are generated from ConversationType and Routes, so a new value there turns up
 * here without a change. Channel types that would merely repeat the mail icon are filtered out
 * first.
 */
import { View } from 'react-native';
import { Routes } from '@/core/navigation/tabs';
import { ConversationType } from '@/model/conversation';
import { Pointer } from '../headers/Pointer';
import { getMessageTypeIcon } from '../images/getMessageTypeIcon';
import { Images } from '../images/Images';
import { UnreadCount } from '../lists/UnreadCount';
import { Label } from '../select/Label';
import { Channel } from '../shared/Channel';
import { TabIcon } from '../tabs/TabIcon';
import { useColours } from '../theme/useColours';
import { Sample } from './Sample';

/** Types without an icon of their own have the one of mail. */
const isDrawn = (type: string) => type === ConversationType.Mail || getMessageTypeIcon(type) !== Images.mailIcon;

/**
 * The tab sample draws a row of icons per state and spreads that state into each icon. The states
 * have no id, so their JSON text is the key, and two equal states would clash. Mail is drawn twice
 * in the channel sample, once from the enum and once selected.
 */
export function MarksSection() {
  // Tab icons and the pointer take their colour as a prop, so the theme's ink is read once here
  // and handed to both.
  const color = useColours().ink;
  return (
    <>
      <Sample title="channels, the last one selected" row>
        {Object.values(ConversationType)
          .filter(isDrawn)
          .map((type) => (
            <Channel key={type} type={type} />
          ))}
        <Channel type={ConversationType.Mail} isSelected />
      </Sample>
      <Sample title="tabs: shown, with something new, neither">
        {[{ isFocused: true }, { isFocused: false, isUnread: true }, { isFocused: false }].map((state) => (
          <View key={JSON.stringify(state)} style={{ flexDirection: 'row', gap: 24, marginBottom: 8 }}>
            {Object.values(Routes).map((route) => (
              <TabIcon key={route} route={route} color={color} {...state} />
            ))}
          </View>
        ))}
      </Sample>
      <Sample title="unread messages further down" row>
        <UnreadCount />
        <UnreadCount count={120} />
      </Sample>
      <Sample title="pill, pointer" row>
        <Label label="+49" />
        <Label label="3" />
        <Pointer color={color} style={{ margin: 0 }} />
      </Sample>
    </>
  );
}
