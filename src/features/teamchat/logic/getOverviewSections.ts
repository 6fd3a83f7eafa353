/*
 * Turns groups and direct chats, each already split into unread and read, into titled sections for
 * a list. Unread chats of both kinds are merged into one leading section, and the read ones follow
 * under their own titles. The stored options decide which sections show their rows, and a press
 * hands the section's key to `toggle`. While chats load, placeholder rows can take their place.
 */
import type { PresentationOptions } from '@/core/session/GlobalAppContext';
import type { Translator } from '@/i18n/Translator';
import type { V2Chat } from '@/model/teamChat';
import type { ChatOverview } from '../state/selectGroups';
import type { OverviewCategory } from './chatTypes';

type LoaderItem = { id: string; isLoading: true };
export type OverviewItem = V2Chat | LoaderItem;

export type OverviewSection = {
  title: string;
  data: OverviewItem[];
  onPress?: () => void;
  isOpened?: boolean;
};

/** The setting that stores whether a section is open. */
export const SECTION_OPTIONS = {
  unread: 'showUnreadConversationsInTeamChatList',
  group: 'showGroupsInTeamChatList',
  direct: 'showDirectsInTeamChatList',
} as const satisfies Record<OverviewCategory, keyof PresentationOptions>;

/**
 * The word in the id keeps the rows of the two sections apart: "0groups" and "0directs" can stand
 * in one list.
 */
const generateLoadingData = (word: 'groups' | 'directs'): LoaderItem[] =>
  [0, 1, 2].map((position) => ({ id: `${position}${word}`, isLoading: true }));

type Chats = ChatOverview & { isLoading: boolean };

type Input = {
  t: Pick<Translator, 'teamchat'>;
  groups: Chats;
  directs: Chats;
  options: PresentationOptions;
  toggle: (section: OverviewCategory) => void;
};

/** The sections of the overview. Chats with unread messages are only in the first one. */
export function getOverviewSections({ t, groups, directs, options, toggle }: Input): OverviewSection[] {
  const titles = t.teamchat.overview.categories;
  const groupLoaders = { title: titles.groups(), data: generateLoadingData('groups') };
  const directLoaders = { title: titles.directs(), data: generateLoadingData('directs') };
  // One empty kind is enough to hold back both sections while either loads. With five groups there
  // and direct chats still empty and loading, both titles get three placeholder rows and no
  // `onPress`.
  if ((groups.isLoading || directs.isLoading) && (groups.isEmpty || directs.isEmpty))
    return [groupLoaders, directLoaders];

  const toSection = (section: OverviewCategory, title: string, chats: V2Chat[]): OverviewSection => {
    // A setting that is not stored counts as closed. A closed section loses its rows but keeps
    // `onPress`, or it could not be opened again.
    const isOpened = options[SECTION_OPTIONS[section]] ?? false;
    return { title, data: isOpened ? chats : [], onPress: () => toggle(section), isOpened };
  };
  const unread = [...groups.unread, ...directs.unread];
  // Without unread chats their section is left out, whereas the other two stay even with no rows.
  return [
    ...(unread.length > 0 ? [toSection('unread', titles.unread(), unread)] : []),
    groups.isLoading && groups.read.length === 0 ? groupLoaders : toSection('group', titles.groups(), groups.read),
    directs.isLoading && directs.read.length === 0
      ? directLoaders
      : toSection('direct', titles.directs(), directs.read),
  ];
}
