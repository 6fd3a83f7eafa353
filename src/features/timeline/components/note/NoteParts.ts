import { pieceOfScreen } from '@/design/shared/onFirstUse';
import { Bar } from '../reactions/Bar';
import { Content } from './Content';
import { Sender } from './Sender';
import { Timestamp } from './Timestamp';
import { V2Sender } from './V2Sender';

/** The parts of a note. Only the editor's code is loaded later: the others are in rows of lists, which render at once. */
export const NoteParts = {
  Reactions: Bar,
  Sender,
  Content,
  Timestamp,
  Editor: pieceOfScreen(async () => (await import('@/features/composer/components/note/Editor')).Editor),
  V2Sender,
};
