import type { ReactElement } from 'react';
import type { ColorValue, StyleProp, ViewStyle } from 'react-native';

/** A GIF as the service describes it. Only the id is always there. */
export interface Gif {
  id: string;
  [field: string]: unknown;
}

export interface GifGridProps {
  /** An empty query shows popular GIFs. */
  query: string;
  /** Called with undefined if the service does not say which GIF was pressed. */
  onSelect: (gif: Gif | undefined) => void;
  /** The colour shown while a GIF is loading. */
  loadingColor: ColorValue;
  cellSpacing: number;
  cornerRadius: number;
  /** Shown when the search finds nothing. */
  EmptyView: ReactElement;
  /** Shown when the service cannot be reached. */
  renderFailure: (retry: () => void) => ReactElement;
  style?: StyleProp<ViewStyle>;
}

export interface GifViewProps {
  gif: Gif;
  style?: StyleProp<ViewStyle>;
}
