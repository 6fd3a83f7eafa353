import { View, type ViewStyle } from 'react-native';
import { icons } from '@/design/icons/icons';
import { Label } from '@/design/lists/Label';
import type { CheckboxProps } from '@/design/shared/Checkbox';
import { Divider } from '@/design/stackSheet/Divider';
import { $presets } from '@/design/text/presets';
import { deepMemo } from '@/design/theme/deepMemo';
import { weights } from '@/design/theme/typography';
import type { EntrypointChannel } from '../../logic/newConversation';
import { Entrypoint } from './Entrypoint';

type Props = {
  title?: string;
  channels?: EntrypointChannel[];
  variant?: 'default' | 'with-divider';
  hasAccess?: boolean;
  onPress: (channel: EntrypointChannel) => void;
  getCheckbox: (channel: EntrypointChannel) => CheckboxProps | undefined;
};

/** An inbox and its channels that can reach the contact. */
export const Entrypoints = deepMemo(function Entrypoints({
  title = '',
  channels = [],
  variant,
  hasAccess = true,
  onPress,
  getCheckbox,
}: Props) {
  return (
    <View role="radiogroup" aria-label={title}>
      {variant === 'with-divider' && <Divider style={$divider} />}
      <View style={$inert}>
        <Label
          title={title}
          Icon={hasAccess ? icons.inbox : icons.lock}
          iconProps={{ width: 22, height: 22 }}
          titleStyle={$title}
          style={$label}
        />
      </View>
      {channels.map((channel) => (
        <Entrypoint
          key={channel.id}
          title={channel.name}
          type={channel.type}
          hasAccess={hasAccess}
          variant={channel.existingConversationId ? 'existing' : 'default'}
          checkbox={getCheckbox(channel)}
          onPress={() => onPress(channel)}
        />
      ))}
    </View>
  );
});

const $divider: ViewStyle = { height: 1, marginVertical: 12, marginHorizontal: 16 };
const $inert: ViewStyle = { pointerEvents: 'none' };
const $label: ViewStyle = { height: 31, marginTop: 0 };
const $title = { ...$presets.Body, fontWeight: weights.semiBold };
