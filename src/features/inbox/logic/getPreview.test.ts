/*
 * Checks how the last activity of a conversation becomes one short line of text, for notes and for
 * messages.
 */
import { getTranslator } from '@/i18n/getTranslator';
import { getPreview } from './getPreview';

test('the preview of a note has its author, and that of a message says "attachment" if it has no text, not even an empty one', () => {
  const t = getTranslator();
  const writtenBy = { id: '1', globalId: '2', firstName: 'Jana', lastName: 'Petersen' };
  expect(getPreview(t, { type: 'NOTE', text: ' Ruft\nzurück ', writtenBy })).toEqual({
    kind: 'note',
    text: 'Ruft zurück',
    author: 'Jana Petersen',
  });
  // Only `null` and `undefined` fall through `??` to the translated word; an empty string is kept.
  expect(getPreview(t, { type: 'MESSAGE', payload: null }).text).toBe('Attachment');
  expect(getPreview(t, { type: 'MESSAGE', payload: '' }).text).toBe('');
});

test('a row contains only the beginning of an enormous message, which would freeze the inbox', () => {
  // The accents contain no white space to collapse, so only the cut at 800 characters shortens
  // this text. The line break becomes a space.
  const activity = { type: 'MESSAGE', payload: `Hello\nAda ${'\u0301'.repeat(100_000)}` };
  const { text } = getPreview(getTranslator(), activity as never);
  expect(text).toMatch(/^Hello Ada /);
  expect(text.length).toBeLessThan(1000);
});
