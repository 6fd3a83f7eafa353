import { useEffect, useState } from 'react';
import { View, type ViewStyle } from 'react-native';
import { store, useAppSelector } from '@/core/store/store';
import { CategoryBar } from '@/design/tabs/CategoryBar';
import { Pager } from '@/design/tabs/Pager';
import type { Translator } from '@/i18n/Translator';
import { useLocalization } from '@/i18n/useLocalization';
import { TypesenseSearchCollections } from '@/model/search';
import { useSearch } from '../hooks/useSearch';
import { getIsInboxTabsVisible, getIsTeamchatTabsVisible, type SearchTab, setOpening } from '../state/search';
import type { SearchPlace } from '../state/types';
import { SearchKeyContext } from './SearchKeyContext';
import { SearchList } from './SearchList';

const { csMessages, csContacts, csAttachments, csNotes, tcMessages, tcUsers, tcGroups, tcAttachments } =
  TypesenseSearchCollections;

type Titles = [SearchTab, string][];

const getInboxTitles = ({ searchTabs }: Pick<Translator, 'searchTabs'>, hasContacts: boolean): Titles => [
  ['ALL', searchTabs.all()],
  [csMessages, searchTabs.messages()],
  ...(hasContacts ? [[csContacts, searchTabs.contacts()] satisfies Titles[number]] : []),
  [csAttachments, searchTabs.attachments()],
  [csNotes, searchTabs.notes()],
];

const getTeamchatTitles = ({ searchTabs }: Pick<Translator, 'searchTabs'>): Titles => [
  ['ALL', searchTabs.all()],
  [tcMessages, searchTabs.messages()],
  [tcUsers, searchTabs.members()],
  [tcGroups, searchTabs.groups()],
  [tcAttachments, searchTabs.attachments()],
];

type Props = {
  place?: SearchPlace;
  /** The text in the search bar. */
  text: string;
  /** For the place "conversation". */
  conversationId?: string;
};

/** The results, with one tab for all of them and one for each type. */
export function SearchTabs({ place = 'inbox', text, conversationId }: Props) {
  const { t } = useLocalization();
  const { key: searchKey, status, next, retry } = useSearch(place, text, conversationId);
  const [index, setIndex] = useState(0);
  const hasResults = useAppSelector((state) =>
    place === 'teamchat' ? getIsTeamchatTabsVisible(state) : getIsInboxTabsVisible(state, searchKey),
  );
  // biome-ignore lint/correctness/useExhaustiveDependencies: another text, or the end of the search, gives up the pressed result
  useEffect(() => () => void store.dispatch(setOpening(undefined)), [text]);
  const titles = place === 'teamchat' ? getTeamchatTitles(t) : getInboxTitles(t, place === 'inbox');
  return (
    <SearchKeyContext value={searchKey}>
      <View style={$fill}>
        {hasResults && status !== 'blank' && (
          <View style={$bar}>
            <CategoryBar
              routes={titles.map(([, title]) => title)}
              index={index}
              onIndexChange={setIndex}
              isCentered={place === 'teamchat'}
            />
          </View>
        )}
        <Pager index={index} isLazy>
          {titles.map(([tab]) => (
            <SearchList
              key={tab}
              searchKey={searchKey}
              type={tab}
              status={status}
              onEndReached={next}
              onRetry={retry}
            />
          ))}
        </Pager>
      </View>
    </SearchKeyContext>
  );
}

const $fill: ViewStyle = { flex: 1 };
const $bar: ViewStyle = { height: 36, marginTop: 4, marginBottom: 8 };
