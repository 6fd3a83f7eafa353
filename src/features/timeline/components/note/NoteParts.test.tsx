/*
 * Checks that the lazily loaded editor still renders offline once the pieces of screens have been
 * loaded.
 */
import { render, screen } from '@testing-library/react';
import { piecesOfScreens } from '@/design/shared/onFirstUse';
import { NoteParts } from './NoteParts';

/**
 * Jest moves `jest.mock` above this line and lets its factory use such a variable only because the
 * name starts with `mock`.
 */
let mockIsOnline = true;
jest.mock('@/features/composer/components/note/Editor', () => {
  if (!mockIsOnline) throw new Error('The code cannot be downloaded');
  return { Editor: () => 'editor' };
});

test('the editor of notes appears even if the connection was lost before its first use', async () => {
  // Loads the editor while the flag is still true. If the flag changed first, the mock's factory
  // would throw.
  for (const load of piecesOfScreens) await load();
  mockIsOnline = false;
  render(<NoteParts.Editor conversationId="c" />);
  await screen.findByText('editor');
});
