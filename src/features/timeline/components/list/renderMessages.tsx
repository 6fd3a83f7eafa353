/*
 * Turns one row of the list into its element: an optional highlight for jumps, followed by the
 * component that fits the entry. The list passes each row together with the data shared by all
 * rows, and a row counts as visible when its key is among the visible keys. Entries that no jump
 * can reach get no highlight.
 */
import type { ReactElement } from 'react';
import { isActivityLogEntry } from '../../logic/getIdFromTimelineObject';
import type { ListRow } from '../../logic/toListRows';
import { TimelineCells } from '../activity/TimelineCells';
import { MessageItems } from '../items/MessageItems';
import { Highlight } from './Highlight';

/** Data that all rows share. */
type RowContext = {
  conversationId: string;
  /** The keys of the visible rows. */
  visible: readonly string[];
};

/**
 * Gives `false` for all rows but the first unread one, which React renders as nothing. Just the
 * mail and message cases below call it, so the flag has no effect on a row of another type.
 */
const renderNewMessageDivider = ({ isFirstUnread, entry }: ListRow) =>
  isFirstUnread && <TimelineCells.TeamchatTimestamp variant="new" timestamp={entry.timestamp} style={$divider} />;

type RowProps = { item: ListRow; extraData: RowContext };

/** The ids by which a jump can find the entry: its own and those of its files. */
function getTargetIds({ entry }: ListRow): string[] {
  // Notes are found by `noteId`, not by `id`.
  if (entry.timelineType === 'NOTE') return [entry.noteId];
  // The check is for the presence of the key, so an entry whose `deliveryStatus` is undefined
  // still passes. Without the key there is no target.
  if (!('deliveryStatus' in entry)) return [];
  // A message 'm' with the files 'f' and 'g' gives ['m', 'f', 'g'], so a jump to 'g' highlights
  // the row of its message.
  return [entry.id, ...(entry.attachments ?? []).map(({ id }) => id)];
}

/** Renders a row of the timeline. */
export function renderMessages(props: RowProps): ReactElement {
  const ids = getTargetIds(props.item);
  return (
    <>
      {ids.length > 0 && <Highlight ids={ids} isVisible={props.extraData.visible.includes(props.item.key)} />}
      {renderEntry(props)}
    </>
  );
}

/** Renders the component for the type of entry. An unknown type shows `NotSupported`. */
function renderEntry({ item: row, extraData }: RowProps): ReactElement | null {
  const { entry, position, isNewestMail, isOldestMail } = row;
  const { conversationId, visible } = extraData;
  const place = { conversationId, isVisible: visible.includes(row.key) };

  // Log entries leave here, before the switch, so the cases below need not handle them.
  if (isActivityLogEntry(entry)) return <MessageItems.ActivityLog log={entry} />;
  switch (entry.timelineType) {
    case 'DIVIDER':
      return <TimelineCells.Timestamp timestamp={entry.timestamp} />;
    case 'NOTE':
      return <MessageItems.Note {...entry} {...place} />;
    case 'MESSAGE_WHATS_APP_AD':
      return <MessageItems.Click2Chat {...entry} {...place} position={position} />;
    case 'MAIL':
      // The timeline starts at its newest end, so the first mail is the newest one and the last
      // mail the oldest.
      return (
        <>
          {renderNewMessageDivider(row)}
          <MessageItems.Email {...entry} {...place} isFirst={isNewestMail} isLast={isOldestMail} />
        </>
      );
    case 'MESSAGE':
    case 'MESSAGE_WHATS_APP_QUICK_REPLY':
    case 'MESSAGE_WHATS_APP_INTERACTIVE':
    case 'MESSAGE_WHATS_APP_LIST': {
      // The variable needs a capital letter, since JSX takes lowercase names for built-in
      // elements. The two choices are different component types: if `repliedToMessage` appears or
      // goes away, React mounts the item again and its state is lost.
      const Item = entry.repliedToMessage ? MessageItems.Reply : MessageItems.Usual;
      return (
        <>
          {renderNewMessageDivider(row)}
          <Item {...entry} {...place} position={position} />
        </>
      );
    }
    default:
      return <MessageItems.NotSupported timestamp={entry.timestamp} />;
  }
}

const $divider = { marginTop: 8 };
