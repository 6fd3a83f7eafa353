/*
 * Works out the props with which AttachmentFile adjusts a row to its place. They are spread over
 * the row's other props, so a `preset` returned here replaces the message's own.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { adaptable } from '@/design/theme/adaptable';
import { colors } from '@/design/theme/colors';
import type { ThemeKey } from '@/design/theme/themes';
import { withAlpha } from '@/design/theme/withAlpha';
import type { AttachmentsVariant, BubbleSide, MessageAttachmentRowProps } from './types';

type Row = {
  key: ThemeKey;
  variant: AttachmentsVariant;
  preset?: BubbleSide;
  kind: 'audio' | 'document';
  style: StyleProp<ViewStyle>;
};

/** The style of a file's row, which depends on where it is shown. */
export function getRowLook({ key, variant, preset, kind, style }: Row): Partial<MessageAttachmentRowProps> {
  if (variant === 'email') return { style, iconStyle: { size: 35, backgroundColor: colors.common.transparent } };
  // In the dark theme null adds no style, so the outbound ground of the row stays visible.
  if (variant === 'template')
    return { preset: 'outbound', style: [style, adaptable(key, null, { backgroundColor: colors.greyscale.white })] };
  if (variant === 'default') return { style };

  // From here on the variant is "reply".
  const blue = adaptable(key, colors.primary.blue480, colors.primary.primary560);
  // A missing preset is treated like "outbound": blue at 0.2 for the row and at 0.3 for the box,
  // which keeps the box visible on it.
  const [ground, box] =
    preset === 'inbound'
      ? [
          adaptable(key, colors.lunar.dark230, colors.greyscale.grey910),
          adaptable(key, colors.lunar.dark420, colors.greyscale.grey780),
        ]
      : [withAlpha(blue, 0.2), withAlpha(blue, 0.3)];
  // A document takes "inbound" so that its icon gets no blue tint. A sound keeps the real preset,
  // which the row passes on to the player.
  return {
    preset: kind === 'audio' ? preset : 'inbound',
    style: [style, { backgroundColor: ground }],
    iconStyle: { backgroundColor: box },
  };
}
