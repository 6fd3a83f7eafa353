/*
 * Draws the face of a message button: an optional icon and one line of text, centred in a bordered
 * container. The preset selects one of two looks: a timeline button with a fixed height and the
 * width of the bubble, or a preview whose height comes from its text and padding.
 */
import { View, type ViewStyle } from 'react-native';
import { icons } from '@/design/icons/icons';
import type { IconComponent } from '@/design/icons/types';
import { Text } from '@/design/text/Text';
import { adaptable } from '@/design/theme/adaptable';
import { borders } from '@/design/theme/borders';
import { colors } from '@/design/theme/colors';
import { deepMemo } from '@/design/theme/deepMemo';
import { useColours } from '@/design/theme/useColours';
import { useTheme } from '@/design/theme/useTheme';
import type { TemplateButton } from '@/model/template';
import { useBubbleWidth } from '../items/useBubbleWidth';
import { Container } from './Container';

/** "LIST" opens a sheet with rows. */
type ButtonType = TemplateButton['type'] | 'LIST';

type Props = { title: string; type?: ButtonType; preset?: 'preview' | 'timeline' };

/**
 * Partial, because a type may have no icon: a quick reply is not listed and shows its text alone.
 */
const typeIcons: Partial<Record<ButtonType, IconComponent>> = {
  LIST: icons.list,
  PHONE_NUMBER: icons.phone,
  URL: icons.externalLink,
  DYNAMIC_URL: icons.externalLink,
};

/** The look of a button in a message. It is not pressable itself. */
export const Action = deepMemo(function Action({ title, type, preset = 'preview' }: Props) {
  const { key } = useTheme();
  const { ink } = useColours();
  // Hooks have to run in every render, so the width is read for the preview too, though only the
  // timeline look uses it.
  const width = useBubbleWidth();
  const isInTimeline = preset === 'timeline';
  const color = isInTimeline ? adaptable(key, colors.primary.blue480, colors.primary.primary480) : ink;
  const Icon = type && typeIcons[type];
  return (
    <Container style={isInTimeline ? [$button, { width }] : $preview}>
      <View style={$row}>
        {Icon && <Icon size={18} color={color} />}
        <Text
          preset={isInTimeline ? 'Text sm' : 'Body mb'}
          weight="medium"
          text={title}
          numberOfLines={1}
          color={color}
          style={$title}
        />
      </View>
    </Container>
  );
});

const $button: ViewStyle = {
  maxWidth: '100%',
  height: 36,
  borderRadius: borders.lg,
  justifyContent: 'center',
};
const $preview: ViewStyle = { paddingVertical: 9 };
const $row: ViewStyle = {
  flexDirection: 'row',
  alignItems: 'center',
  justifyContent: 'center',
  gap: 6,
  paddingHorizontal: 12,
};
/**
 * Lets a long title give way to the icon; the limit of one line then cuts it off.
 */
const $title = { flexShrink: 1 };
