import { useState } from 'react';
import { View, type ViewStyle } from 'react-native';
import { useAppSelector } from '@/core/store/store';
import { Pager } from '@/design/pager/Pager';
import { useLocalization } from '@/i18n/useLocalization';
import { TypesenseSearchCollections } from '@/model/search';
import { useInboxSearch } from '../hooks/useInboxSearch';
import { getIsInboxTabsVisible, type SearchTab } from '../state/search';
import { SearchCellParts } from './cells/SearchCellParts';
import { SearchList } from './SearchList';

const { csMessages, csContacts, csAttachments, csNotes } = TypesenseSearchCollections;

type Props = {
  /** As it stands in the search bar. */
  text: string;
  /** Searches only this conversation. */
  conversationId?: string;
};

/** What is found in the inbox, together and by kind. */
export function SearchTabs({ text, conversationId }: Props) {
  const { t } = useLocalization();
  const { status, next, retry } = useInboxSearch(text, conversationId);
  const [index, setIndex] = useState(0);
  const hasResults = useAppSelector(getIsInboxTabsVisible);

  const titles: [SearchTab, string][] = [
    ['ALL', t.searchTabs.all()],
    [csMessages, t.searchTabs.messages()],
    ...(conversationId ? [] : [[csContacts, t.searchTabs.contacts()] as [SearchTab, string]]),
    [csAttachments, t.searchTabs.attachments()],
    [csNotes, t.searchTabs.notes()],
  ];
  return (
    <View style={$fill}>
      {hasResults && status !== 'blank' && (
        <View style={$bar}>
          <SearchCellParts.Bar
            routes={titles.map(([, title]) => title)}
            index={index}
            onIndexChange={setIndex}
            isCentered={false}
          />
        </View>
      )}
      <Pager index={index} isLazy>
        {titles.map(([tab]) => (
          <SearchList key={tab} type={tab} status={status} onEndReached={next} onRetry={retry} />
        ))}
      </Pager>
    </View>
  );
}

const $fill: ViewStyle = { flex: 1 };
const $bar: ViewStyle = { height: 36, marginTop: 4, marginBottom: 8 };
