import { onFirstUse } from '@/design/shared/onFirstUse';
import { Bar } from '../reactions/Bar';
import { Content } from './Content';
import { Sender } from './Sender';
import { Timestamp } from './Timestamp';
import { V2Sender } from './V2Sender';

/** The parts of a note. Those that rows of a list contain are not loaded on first use: rows have to render at once. */
export const NoteParts = {
  Reactions: Bar,
  Sender,
  Content,
  Timestamp,
  Editor: onFirstUse(async () => (await import('@/features/composer/components/note/Editor')).Editor),
  V2Sender,
};
