/*
 * Searches and draws GIFs in the browser. `configure` keeps the key in a module variable that
 * `findGifs` reads at each search. `GifGrid` searches when it mounts, when the query changes and
 * at a retry, and then shows a spinner, a failure, the empty view or two columns of `GifView`.
 */
import { useEffect, useState } from 'react';
import { ActivityIndicator, Image, Pressable, ScrollView, View } from 'react-native';
import { findSampleGifs, SAMPLES_KEY } from './gifSamples';
import type { gifs as onPhones } from './gifs';
import type { Gif, GifGridProps, GifViewProps } from './gifs.types';
import { record } from './recordedCalls';

const SERVICE = 'https://api.giphy.com/v1/gifs';
/**
 * Not React state: setting it starts no search, so `configure` has to run before a grid mounts.
 */
let apiKey = '';

export const gifs: typeof onPhones = {
  configure(key) {
    apiKey = key;
    record('gifs', 'configure', key);
  },
};

/**
 * Without a key the result is empty, not a failure, so the grid shows its `EmptyView`.
 */
async function findGifs(query: string, signal: AbortSignal): Promise<Gif[]> {
  if (!apiKey) return [];
  if (apiKey === SAMPLES_KEY) return findSampleGifs(query);
  // On phones the service's package sets this by itself. Without a rating, the results include GIFs for adults.
  const rating = 'pg-13';
  // Spreading an empty query adds nothing, so the request for trending GIFs has no `q`.
  const parameters = new URLSearchParams({ api_key: apiKey, limit: '50', rating, ...(query && { q: query }) });
  const answer = await fetch(`${SERVICE}/${query ? 'search' : 'trending'}?${parameters}`, { signal });
  if (!answer.ok) throw new Error(`The GIF service answers ${answer.status}`);
  return ((await answer.json()) as { data: Gif[] }).data;
}

function getPicture(gif: Gif): { uri: string; aspectRatio: number } | undefined {
  const images = gif.images as { fixed_width?: { url: string; width: string; height: string } } | undefined;
  const picture = images?.fixed_width;
  // A width of 200 and a height of 240 give about 0.83. Missing sizes give NaN, which becomes a
  // square.
  return picture && { uri: picture.url, aspectRatio: Number(picture.width) / Number(picture.height) || 1 };
}

export function GifGrid({
  query,
  onSelect,
  loadingColor,
  cellSpacing,
  cornerRadius,
  EmptyView,
  renderFailure,
  style,
}: GifGridProps) {
  // Keeps the query with its result, so that a render can tell whether the result belongs to the
  // current search.
  const [found, setFound] = useState<{ query: string; gifs: Gif[]; isFailed?: boolean }>();
  const [attempt, setAttempt] = useState(0);
  // biome-ignore lint/correctness/useExhaustiveDependencies: another attempt is a reason to search
  useEffect(() => {
    const request = new AbortController();
    // An aborted `fetch` rejects too. Without these checks, changing the query would show a
    // failure, or a late answer could replace a newer one.
    findGifs(query, request.signal).then(
      (gifs) => !request.signal.aborted && setFound({ query, gifs }),
      () => !request.signal.aborted && setFound({ query, gifs: [], isFailed: true }),
    );
    return () => request.abort();
  }, [query, attempt]);

  // The query stays the same, so only the new attempt number makes the effect run again. Clearing
  // the result brings back the spinner.
  const retry = () => {
    setFound(undefined);
    setAttempt(attempt + 1);
  };
  // The GIFs of the last search stay until the next ones are there, but not its failure or empty result.
  if (!found || (found.gifs.length === 0 && found.query !== query))
    return <ActivityIndicator size="small" style={style} />;
  if (found.isFailed) return <View style={style}>{renderFailure(retry)}</View>;
  if (found.gifs.length === 0) return <View style={style}>{EmptyView}</View>;
  // Even positions go left and odd ones right: five GIFs become 0, 2, 4 and 1, 3.
  const columns = [0, 1].map((column) => found.gifs.filter((_, index) => index % 2 === column));
  return (
    <ScrollView
      // Shows other results from the top.
      key={found.query}
      style={style}
      contentContainerStyle={{ flexDirection: 'row', gap: cellSpacing }}
      showsVerticalScrollIndicator={false}
    >
      {columns.map((column, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: the two columns never change places.
        <View key={index} style={{ flex: 1, gap: cellSpacing }}>
          {column.map((gif) => (
            <Pressable key={gif.id} role="button" aria-label={String(gif.title || 'GIF')} onPress={() => onSelect(gif)}>
              <GifView gif={gif} style={{ borderRadius: cornerRadius, backgroundColor: loadingColor }} />
            </Pressable>
          ))}
        </View>
      ))}
    </ScrollView>
  );
}

export function GifView({ gif, style }: GifViewProps) {
  const picture = getPicture(gif);
  return (
    <View style={[{ overflow: 'hidden', aspectRatio: picture?.aspectRatio }, style]}>
      {picture && <Image source={{ uri: picture.uri }} style={{ width: '100%', height: '100%' }} />}
    </View>
  );
}
