import type { ReactElement } from 'react';
import type { ColorValue, StyleProp, ViewStyle } from 'react-native';

/** The GIF service's own record; only the id is sure. */
export interface Gif {
  id: string;
  [field: string]: unknown;
}

export interface GifGridProps {
  /** Empty: what is popular now. */
  query: string;
  /** Gets nothing when the service does not say which GIF was tapped. */
  onSelect: (gif: Gif | undefined) => void;
  /** Shown in the place of GIFs that are still loading. */
  loadingColor: ColorValue;
  cellSpacing: number;
  cornerRadius: number;
  /** Shown where there is nothing to choose from. */
  EmptyView: ReactElement;
  /** Shown when the service cannot be reached. */
  renderFailure: (retry: () => void) => ReactElement;
  style?: StyleProp<ViewStyle>;
}

export interface GifViewProps {
  gif: Gif;
  style?: StyleProp<ViewStyle>;
}
