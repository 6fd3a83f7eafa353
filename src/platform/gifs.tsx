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

// The package's own types look for the properties of views where this version of React Native has none.
const MediaView = GiphyMediaView as ComponentType<ViewProps & { media: { id: string } }>;
type MediaSelectEvent = { nativeEvent: { media?: GiphyMedia } };

let isConfigured = false;

/** The GIF service. Its views stay empty without a key. */
export const gifs = {
  configure(apiKey: string): void {
    if (!apiKey) return;
    GiphySDK.configure({ apiKey });
    isConfigured = true;
  },
};

/** Two columns of GIFs that keep their proportions. The service's own view tells of failures and empty results. */
export function GifGrid({ query, onSelect, loadingColor, cellSpacing, cornerRadius, EmptyView, style }: GifGridProps) {
  // The native view loads anew whenever it is handed another record.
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
      onMediaSelect={({ nativeEvent: { media } }: MediaSelectEvent) => onSelect(media && { ...media })}
      style={style}
    />
  );
}

export function GifView({ gif, style }: GifViewProps) {
  if (!isConfigured) return <View style={style} />;
  return <MediaView media={{ id: gif.id }} style={style} />;
}
