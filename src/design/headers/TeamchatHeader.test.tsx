/*
 * Checks that the back button of a nested chat leaves one route even if it is pressed twice in
 * quick succession.
 */
import { screen } from '@testing-library/react';
import { pressTwice } from '../../../test/pressTwice';
import { renderRoutes } from '../../../test/renderRoutes';
import { TeamchatHeader } from './TeamchatHeader';

const Search = () => null;
/**
 * `isNestedChat` is what makes "back" leave the route; without it the header would navigate to the
 * overview in `Main`.
 */
const Chat = () => <TeamchatHeader name="Lauftreff" isNestedChat />;

// The stack is `Main`, `Search`, `Chat` before the presses. One route has to go; if the second
// press counted too, `Search` would be gone as well and just `Main` would remain.
test('two quick presses on "back" lead from a found chat to the search, not past it', async () => {
  const { open, routes } = renderRoutes({ Search, Chat });
  await open('Search');
  await open('Chat');
  const back = screen.getByRole('button', { name: 'Back' });
  await pressTwice(back);
  expect(routes()).toEqual(['Main', 'Search']);
});
