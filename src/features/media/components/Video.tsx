/*
 * Stacks a play icon on a still picture of a video. The still is the thumbnail if there is one,
 * otherwise a frame taken from the video at `url`. With neither, `Image` is left with the
 * blurhash.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { onFirstUse } from '@/design/shared/onFirstUse';
import { deepMemo } from '@/design/theme/deepMemo';
import { useColours } from '@/design/theme/useColours';
import { $square, Image, type ImageProps } from './Image';
import { PlayMark } from './PlayMark';

const VideoFrame = onFirstUse(async () => (await import('./VideoFrame')).VideoFrame);

type Props = ImageProps & { playSize?: number };

/** The preview of a video with a play icon. Without a thumbnail it shows the first frame. */
export const Video = deepMemo(function Video({ id, url, thumbnailUrl, blurhash, style, playSize = 16 }: Props) {
  const { line: backgroundColor } = useColours();
  return (
    <View style={[$square, { backgroundColor }, style]}>
      {thumbnailUrl || !url ? (
        <Image id={id} thumbnailUrl={thumbnailUrl} blurhash={blurhash} style={$fill} />
      ) : (
        <VideoFrame url={url} />
      )}
      <PlayMark size={playSize} />
    </View>
  );
});

/**
 * `Image` applies its own fixed size and rounded corners before `style`, so all of these must be
 * overridden for it to fill the parent, which does the rounding and clipping.
 */
const $fill: StyleProp<ViewStyle> = { ...StyleSheet.absoluteFill, width: '100%', height: '100%', borderRadius: 0 };
