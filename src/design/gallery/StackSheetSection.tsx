/*
 * Shows a stack sheet put together from its parts, inside the page instead of opened over it, and
 * the loading state below.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { EmptyState } from '../emptyState/EmptyState';
import { Loading } from '../sheet/Loading';
import { StackSheet } from '../stackSheet/StackSheet';
import { Sample } from './Sample';

/**
 * Both samples get a fixed height, 520 and 120, because the gallery's scroll view sets no limit
 * that their content could fill.
 */
export function StackSheetSection() {
  // Filters nothing; the typed text is repeated in the description of the empty state, which
  // starts with empty quotes.
  const [query, setQuery] = useState('');
  return (
    <>
      <Sample title="a whole sheet">
        <View style={{ height: 520 }}>
          <StackSheet.Container>
            <StackSheet.Header title="Labels" ExitIcon={StackSheet.Exit} />
            <StackSheet.SearchBar onChange={setQuery} />
            <EmptyState.Stacksheet title="No labels found" description={`Nothing is called "${query}".`} />
            <StackSheet.FloatingSave title="Save" variant="gradient" />
          </StackSheet.Container>
        </View>
      </Sample>
      <Sample title="loading">
        <View style={{ height: 120 }}>
          <Loading />
        </View>
      </Sample>
    </>
  );
}
