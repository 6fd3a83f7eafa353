import {
  GiphyContent,
  GiphyDirection,
  GiphyGridView,
  type GiphyMedia,
  GiphyMediaType,
  GiphyMediaView,
  GiphySDK,
} from '@giphy/react-native-sdk';
import { type ComponentType, useMemo } from 'react';
import { View, type ViewProps } from 'react-native';
import type { GifGridProps, GifViewProps } from './gifs.types';

// Typed here, because the package's types do not fit this version of React Native.
const MediaView = GiphyMediaView as ComponentType<ViewProps & { media: { id: string } }>;
type MediaSelectEvent = { nativeEvent: { media?: GiphyMedia } };

let isConfigured = false;

/** The GIF service. Without a key its views stay empty. */
export const gifs = {
  configure(apiKey: string): void {
    if (!apiKey) return;
    GiphySDK.configure({ apiKey });
    isConfigured = true;
  },
};

/** Shows GIFs in two columns. The service's own view also shows failures and empty results. */
export function GifGrid({ query, onSelect, loadingColor, cellSpacing, cornerRadius, EmptyView, style }: GifGridProps) {
  // Memoised, because the native view loads again whenever it gets another object.
  const content = useMemo(
    () =>
      query
        ? GiphyContent.search({ searchQuery: query, mediaType: GiphyMediaType.Gif })
        : GiphyContent.trending({ mediaType: GiphyMediaType.Gif }),
    [query],
  );
  if (!isConfigured) return <View style={style}>{EmptyView}</View>;
  return (
    <GiphyGridView
      content={content}
      orientation={GiphyDirection.Vertical}
      spanCount={2}
      cellPadding={cellSpacing}
      fixedSizeCells={false}
      showCheckeredBackground
      theme={{ cellCornerRadius: cornerRadius, backgroundColorForLoadingCells: String(loadingColor) }}
      onMediaSelect={({ nativeEvent: { media } }: MediaSelectEvent) => onSelect(media)}
      style={style}
    />
  );
}

export function GifView({ gif, style }: GifViewProps) {
  if (!isConfigured) return <View style={style} />;
  return <MediaView media={{ id: gif.id }} style={style} />;
}
