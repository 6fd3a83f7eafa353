import { type ComponentRef, useRef } from 'react';
import { ScrollView, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Animated, { FadeInLeft, LinearTransition } from 'react-native-reanimated';
import { withHaptic } from '@/core/helpers/withHaptic';
import { Dismissible } from '@/design/composer/Dismissible';
import { onFirstUse, pieceOfScreen } from '@/design/shared/onFirstUse';
import { borders } from '@/design/theme/borders';
import { deepMemo } from '@/design/theme/deepMemo';
import { spacing } from '@/design/theme/spacing';
import { useColours } from '@/design/theme/useColours';
import { isAudio, isImage, isVideo } from '@/model/fileKinds';
import type { LocalAttachment } from '@/model/files';

/** The width and height of a tile. */
const SIZE = 48;

const GifView = onFirstUse(async () => (await import('@/platform/gifs')).GifView);
const Image = pieceOfScreen(async () => (await import('./Image')).Image);
const Video = onFirstUse(async () => (await import('./Video')).Video);
const VoiceMessage = onFirstUse(async () => (await import('./voice/VoiceMessage')).VoiceMessage);
const Attachment = onFirstUse(async () => (await import('./Attachment')).Attachment);

type Props = {
  attachments: LocalAttachment[];
  /** Called when the user removes a file. Give `change` the latest list: others may have been added meanwhile. */
  onChange: (change: (current: LocalAttachment[]) => LocalAttachment[]) => void;
  /** The style of each tile. */
  style?: StyleProp<ViewStyle>;
  containerStyle?: StyleProp<ViewStyle>;
};

/** The files of a message that is being written, in one row. */
export const AttachmentStrip = deepMemo(function AttachmentStrip(props: Props) {
  return props.attachments.length > 0 && <Strip {...props} />;
});

function Strip({ attachments, onChange, style, containerStyle }: Props) {
  const strip = useRef<ComponentRef<typeof ScrollView>>(null);
  const width = useRef(0);
  /** Scrolls to the newest file whenever the row has grown. Several files added quickly make it grow several times. */
  const showNewest = (next: number) => {
    if (next > width.current) strip.current?.scrollToEnd();
    width.current = next;
  };

  return (
    <ScrollView
      ref={strip}
      horizontal
      // Not in an effect: the new tile has no size yet when effects run.
      onContentSizeChange={showNewest}
      showsHorizontalScrollIndicator={false}
      bounces={false}
      keyboardShouldPersistTaps="handled"
      style={$strip}
      contentContainerStyle={[$tiles, containerStyle]}
    >
      {attachments.map((attachment, index) => (
        <Animated.View
          key={getKey(attachment, index, attachments)}
          entering={FadeInLeft.duration(200)}
          layout={LinearTransition.duration(200)}
        >
          <Dismissible onDismiss={withHaptic(() => onChange((current) => without(current, attachment.id)), 'light')}>
            <Tile attachment={attachment} style={style} />
          </Dismissible>
        </Animated.View>
      ))}
    </ScrollView>
  );
}

/**
 * Removes the file with this id, but only once: the same file can be picked twice. The place in the row would not do: a
 * quick second press would remove the next file.
 */
function without(attachments: LocalAttachment[], id: string) {
  const place = attachments.findIndex((file) => file.id === id);
  return attachments.filter((_, index) => index !== place);
}

/** The same file can be picked twice, so its id alone is not a unique key. */
function getKey({ uri, id }: LocalAttachment, index: number, all: LocalAttachment[]) {
  const isFirst = all.findIndex((other) => other.uri === uri && other.id === id) === index;
  return isFirst ? `${uri}${id}` : `${uri}${id}${index}`;
}

type TileProps = Pick<Props, 'style'> & { attachment: LocalAttachment };

function Tile({ attachment, style }: TileProps) {
  const { line, surface } = useColours();
  const { id, type, uri, name } = attachment;
  if (attachment.variant === 'giphy') return <GifView gif={attachment} style={[$square, style]} />;
  if (isImage(undefined, type)) return <Image id={id} url={uri} style={[$square, style]} />;
  if (isVideo(undefined, type)) {
    const { width } = StyleSheet.flatten(style) ?? {};
    const playSize = typeof width === 'number' ? width * 0.4 : undefined;
    return <Video id={id} url={uri} playSize={playSize} style={[$square, style]} />;
  }
  if (isAudio(type))
    return (
      <View style={[$voice, { backgroundColor: surface }]}>
        <VoiceMessage attachment={{ id, absoluteFileUrl: uri }} preset="inbound" isVisible />
      </View>
    );
  return (
    <Attachment
      id={id}
      title={name}
      contentType={attachment.contentType || type}
      disabled
      style={[$file, { borderColor: line }, style]}
    />
  );
}

const $strip: ViewStyle = { flexGrow: 0 };
const $tiles: ViewStyle = { alignItems: 'flex-end', paddingVertical: spacing.xxs, paddingHorizontal: spacing.md };
const $square: ViewStyle = { width: SIZE, height: SIZE, borderRadius: borders.md, overflow: 'hidden' };
const $file: ViewStyle = { width: 200, height: SIZE };
const $voice: ViewStyle = {
  width: 290,
  height: SIZE,
  flexDirection: 'row',
  alignItems: 'center',
  paddingHorizontal: spacing.sm,
  borderRadius: SIZE / 2,
};
