/*
 * Shows a sheet with a search bar above a grid of GIFs and hands the chosen one to the screen that
 * asked for it. Typed text goes into state, and a delayed, trimmed copy of it becomes the grid's
 * query, so that the grid does not search at each keystroke. A pick is turned into an attachment
 * and goes through `close` to the `onSelect` of the route's parameters.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';
import { LinearGradient } from 'expo-linear-gradient';
import { useState } from 'react';
import { Platform, type TextStyle, useWindowDimensions, View, type ViewStyle } from 'react-native';
import { haptic } from '@/core/helpers/haptic';
import { useDelayed } from '@/core/helpers/useDelayed';
import type { RouteParams } from '@/core/navigation/types';
import { EmptyState } from '@/design/emptyState/EmptyState';
import { LoadFailed } from '@/design/emptyState/LoadFailed';
import { useCloseOnce } from '@/design/shared/useCloseOnce';
import { StackSheet } from '@/design/stackSheet/StackSheet';
import { Text } from '@/design/text/Text';
import { adaptable } from '@/design/theme/adaptable';
import { colors } from '@/design/theme/colors';
import { GIPHY_BOTTOM_GRADIENT, GIPHY_BOTTOM_GRADIENT_LIGHT } from '@/design/theme/gradients';
import { useColours } from '@/design/theme/useColours';
import { useTheme } from '@/design/theme/useTheme';
import { useLocalization } from '@/i18n/useLocalization';
import type { LocalAttachment } from '@/model/files';
import { GifGrid } from '@/platform/gifs';
import type { Gif } from '@/platform/gifs.types';
import { prepareLayoutAnimation } from '@/platform/layoutAnimation';

/** In ms. The search starts when nothing was typed for this time. */
const WAIT = 500;

/**
 * Fills both `type` and `contentType`, so the two cannot differ.
 */
const TYPE = 'image/gif';

/** Only the id of the GIF is sent; the platform downloads the file itself. */
const toAttachment = (gif: Gif): LocalAttachment => ({
  ...gif,
  variant: 'giphy',
  name: 'GIF',
  uri: '',
  type: TYPE,
  contentType: TYPE,
});

/** Chooses a GIF: popular ones, or the results of a search. */
export default function SelectGifScreen() {
  const { params } = useRoute<RouteProp<RouteParams, 'SelectGif'>>();
  const { key } = useTheme();
  const { faint } = useColours();
  const { t } = useLocalization();
  // Follows a rotation of the device, and the fade at the bottom with it: that covers a fifth of
  // the height, 160 of 800.
  const { height } = useWindowDimensions();
  const texts = t.conversation.selectGif;
  const [search, setSearch] = useState('');
  // Trimmed after the delay. With 200 ms between the keys the query stays as it was until 500 ms
  // after the last one, and a space typed after "cat" gives the same query again.
  const query = useDelayed(search, WAIT).trim();
  const close = useCloseOnce();

  const changeSearch = (text: string) => {
    // Has to come before the state changes, since a layout animation applies to the next layout.
    prepareLayoutAnimation();
    setSearch(text);
  };
  const select = (gif?: Gif) => {
    haptic.medium();
    // Without a GIF, or without an `onSelect` in the parameters, the sheet closes and nothing is
    // handed over.
    close(() => gif && params?.onSelect?.(toAttachment(gif)));
  };
  return (
    <StackSheet.Container>
      <View>
        <StackSheet.Header title={texts.title()} BackIcon={StackSheet.Exit} onBackPress={() => close()} />
        <Text preset="Text xxs" weight="bold" text="GIPHY" color={faint} style={$service} />
      </View>
      <StackSheet.SearchBar title={texts.search()} onChange={changeSearch} />
      <View style={$place}>
        <GifGrid
          query={query}
          onSelect={select}
          loadingColor={adaptable(key, colors.lunar.dark150, colors.greyscale.grey980)}
          // Android's view takes pixels.
          cellSpacing={Platform.OS === 'android' ? 20 : 9}
          cornerRadius={12}
          EmptyView={<EmptyState.Stacksheet title={texts.empty.title()} description={texts.empty.description()} />}
          renderFailure={(retry) => <LoadFailed onRetry={retry} />}
          style={$fill}
        />
      </View>
      <LinearGradient
        colors={adaptable(key, GIPHY_BOTTOM_GRADIENT, GIPHY_BOTTOM_GRADIENT_LIGHT)}
        locations={[0, 0.1, 0.95, 1]}
        pointerEvents="none"
        style={[$fade, { height: height * 0.2 }]}
      />
    </StackSheet.Container>
  );
}

/** The name of the GIF service, which its terms of use demand. */
const $service: TextStyle = { position: 'absolute', right: 16, top: 20, pointerEvents: 'none' };
const $fill: ViewStyle = { flex: 1 };
const $place: ViewStyle = { flex: 1, paddingHorizontal: 16 };
/**
 * Lies over the lower end of the grid. The gradient takes no touches, so the GIFs under it can
 * still be tapped.
 */
const $fade: ViewStyle = { position: 'absolute', left: 0, right: 0, bottom: 0 };
