/*
 * Draws one file of the library as a row. The type of the file picks the form: a sound gets its
 * name and a player, with nothing around them to press, while other files get a preview and a row
 * that reports presses. Whether the file is ticked is decided by the parent, and `isSingle`
 * switches both the look and the spoken role between radio button and checkbox.
 */
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { Press } from '@/design/buttons/Press';
import { Checkbox } from '@/design/shared/Checkbox';
import { onFirstUse } from '@/design/shared/onFirstUse';
import { Text } from '@/design/text/Text';
import { adaptable } from '@/design/theme/adaptable';
import { borders } from '@/design/theme/borders';
import { colors } from '@/design/theme/colors';
import { deepMemo } from '@/design/theme/deepMemo';
import { useColours } from '@/design/theme/useColours';
import { useTheme } from '@/design/theme/useTheme';
import { isAudio } from '@/model/fileKinds';
import type { FileSystemNode } from '@/model/files';
import { Preview } from '../Preview';

/**
 * Imported inside a function, so that a library without sounds need not load the player.
 */
const VoiceMessage = onFirstUse(async () => (await import('../voice/VoiceMessage')).VoiceMessage);

type Props = {
  file: FileSystemNode;
  /**
   * Read together with `isSingle`. If several files can be chosen, the box is drawn whether it is
   * ticked or not. If only one can, a circle is drawn on the ticked file alone, and the role
   * "radio" still tells screen readers that the others can be chosen.
   */
  isTicked: boolean;
  /** If only one file can be chosen, the others show no checkbox. */
  isSingle: boolean;
  /**
   * Not called for a sound, whose row has no `Press`.
   */
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
};

/** A file to choose: preview, name and checkbox. A sound cannot be chosen; it has a player beside its name. */
export const LibraryFile = deepMemo(function LibraryFile({ file, isTicked, isSingle, onPress, style }: Props) {
  const { key } = useTheme();
  const { ink } = useColours();
  const { id, name, fileUrl, thumbnailUrl, blurhash } = file;
  // Without a type there would be no icon.
  const contentType = file.contentType || 'application/octet-stream';
  // Built before the type is checked, since both forms of the row contain it.
  const title = <Text preset="Body mb" weight="medium" text={name} numberOfLines={1} color={ink} style={$title} />;
  // Tests the type after the fallback above, so a missing or empty type is handled like any other.
  if (isAudio(contentType))
    return (
      <View style={[$row, style]}>
        {title}
        <VoiceMessage attachment={{ id, absoluteFileUrl: fileUrl ?? '' }} isVisible />
      </View>
    );

  const backgroundColor = adaptable(key, colors.lunar.dark230, colors.greyscale.grey980);
  return (
    <Press
      feedback="dim"
      role={isSingle ? 'radio' : 'checkbox'}
      checked={isTicked}
      label={name}
      onPress={onPress}
      style={[$row, style]}
    >
      <View style={[$preview, { backgroundColor }]}>
        <Preview
          id={id}
          url={fileUrl}
          thumbnailUrl={thumbnailUrl}
          blurhash={blurhash}
          contentType={contentType}
          size={SIZE}
          isFull
        />
      </View>
      {title}
      {(isTicked || !isSingle) && (
        <Checkbox size={19} checked={isTicked} variant={isSingle ? 'circle' : 'default'} style={isSingle && $round} />
      )}
    </Press>
  );
});

const SIZE = 32;
const $row: ViewStyle = { height: 56, flexDirection: 'row', alignItems: 'center', gap: 10, borderRadius: borders.md };
const $preview: ViewStyle = { width: SIZE, height: SIZE, borderRadius: borders.sm, overflow: 'hidden' };
/**
 * Takes the width that is left, which keeps the checkbox at the right edge and cuts off a long
 * name.
 */
const $title: ViewStyle = { flex: 1 };
/**
 * More than half of the box's 19, so the corners meet in a circle.
 */
const $round: ViewStyle = { borderRadius: 100 };
