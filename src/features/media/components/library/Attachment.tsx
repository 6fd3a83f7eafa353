/*
 * Draws one row for a file, in one of two forms. A sound in the "full" variant becomes a voice
 * player that gets only the id, the address and the visibility. Anything else becomes a row that
 * can be pressed as a whole, with a preview, a title and, if asked for, a checkbox. The row does
 * not keep the ticked state: it comes in through `checkbox`, and presses go out through `onPress`.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { View } from 'react-native';
import { Press } from '@/design/buttons/Press';
import { Checkbox, type CheckboxProps } from '@/design/shared/Checkbox';
import { onFirstUse } from '@/design/shared/onFirstUse';
import { Text, type TextProps } from '@/design/text/Text';
import { adaptable } from '@/design/theme/adaptable';
import { borders } from '@/design/theme/borders';
import { colors } from '@/design/theme/colors';
import { deepMemo } from '@/design/theme/deepMemo';
import { useColours } from '@/design/theme/useColours';
import { useTheme } from '@/design/theme/useTheme';
import { isAudio } from '@/model/fileKinds';
import { Preview } from '../Preview';

/**
 * The import runs inside a function, so the player's module is not loaded along with this one.
 */
const VoiceMessage = onFirstUse(async () => (await import('../voice/VoiceMessage')).VoiceMessage);

type Props = {
  title?: string;
  onPress?: () => void;
  contentType?: string;
  /**
   * This and the three fields below up to `id` are not named in the component's parameters. They
   * travel together in `file` and are spread into the preview.
   */
  url?: string;
  thumbnailUrl?: string;
  blurhash?: string;
  id?: string;
  /** "icon" shows the icon of the file type instead of a preview. */
  variant?: 'full' | 'icon';
  style?: StyleProp<ViewStyle>;
  /**
   * Matters only for the voice player; the other form ignores it.
   */
  isVisible?: boolean;
  disabled?: boolean;
  /** The style of the preview. */
  iconStyle?: StyleProp<ViewStyle>;
  /**
   * Spread after the row's own text settings, so it can replace them, even the title. Its `style`
   * is merged with `$title` instead, so the title keeps its `flex` unless that style sets another.
   */
  textProps?: Partial<TextProps>;
  /**
   * Also sets what screen readers hear: the "circle" variant makes the row a radio button,
   * anything else a checkbox.
   */
  checkbox?: CheckboxProps;
};

/** A file to choose: preview, name and checkbox. A sound shows a player, which handles presses itself. */
export const Attachment = deepMemo(function Attachment({
  title = ' ',
  onPress,
  contentType = ' ',
  variant = 'full',
  style,
  isVisible = true,
  disabled,
  iconStyle,
  textProps,
  checkbox,
  ...file
}: Props) {
  const { key } = useTheme();
  const { ink } = useColours();
  // With the "icon" variant a sound falls through to the row below and can be pressed like other
  // files. The hooks stay above this early return, because React needs them to run in the same
  // order when the type or the variant changes.
  if (variant === 'full' && isAudio(contentType))
    return (
      <View style={[$row, style]}>
        <VoiceMessage attachment={{ id: file.id ?? '', absoluteFileUrl: file.url ?? '' }} isVisible={isVisible} />
      </View>
    );

  const backgroundColor = adaptable(key, colors.lunar.dark230, colors.greyscale.grey980);
  return (
    <Press
      feedback="dim"
      onPress={onPress}
      disabled={disabled}
      role={checkbox?.variant === 'circle' ? 'radio' : 'checkbox'}
      checked={checkbox?.checked ?? false}
      label={title}
      style={[$row, style]}
    >
      <View style={[$preview, { backgroundColor }, iconStyle]}>
        <Preview {...file} contentType={contentType} size={SIZE} isFull={variant === 'full'} />
      </View>
      <Text
        preset="Body mb"
        weight="medium"
        text={title}
        numberOfLines={1}
        color={ink}
        {...textProps}
        style={[$title, textProps?.style]}
      />
      {checkbox && <Checkbox {...checkbox} isHidden />}
    </Press>
  );
});

/**
 * Used for the frame and for the preview in it, so that the two fit.
 */
const SIZE = 32;
const $row: ViewStyle = { height: 56, flexDirection: 'row', alignItems: 'center', gap: 10, borderRadius: borders.md };
const $preview: ViewStyle = { width: SIZE, height: SIZE, borderRadius: borders.sm, overflow: 'hidden' };
const $title: ViewStyle = { flex: 1 };
