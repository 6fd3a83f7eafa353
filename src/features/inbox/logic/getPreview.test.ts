import { getTranslator } from '@/i18n/getTranslator';
import { getPreview } from './getPreview';

test('a row contains only the beginning of an enormous message, which would freeze the inbox', () => {
  const activity = { type: 'MESSAGE', payload: `Hello\nAda ${'\u0301'.repeat(100_000)}` };
  const { text } = getPreview(getTranslator(), activity as never);
  expect(text).toMatch(/^Hello Ada /);
  expect(text.length).toBeLessThan(1000);
});
