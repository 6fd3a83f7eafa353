/*
 * Checks that one change in the search bar of the overview does two things in the store: it
 * activates the team chat search and keeps the typed text, instead of losing the letter that
 * started it.
 */
import { fireEvent, render, screen } from '@testing-library/react';
import { store } from '@/core/store/store';
import { getIsTeamchatSearchActive, getSearchText } from '@/features/search/state/search';
import { withStore } from '../../../../../test/withStore';
import { OverviewList } from './OverviewList';

test('a letter typed into the search bar opens the search and is not lost', () => {
  render(<OverviewList overview={[]} categories={[]} refresh={jest.fn()} />, withStore);
  fireEvent.change(screen.getByRole('textbox'), { target: { value: 'a' } });
  expect(getIsTeamchatSearchActive(store.getState())).toBe(true);
  expect(getSearchText(store.getState(), 'teamchat')).toBe('a');
});
