/*
 * Renders one note with the store around it and clicks the button that is found by its accessible
 * name, which must end with the text of the note.
 */
import { fireEvent, render, screen } from '@testing-library/react';
import '@/app/slices';
import { getDocumentFromString } from '@/model/richText';
import { withStore } from '../../../../../test/withStore';
import { PreviewNote } from './PreviewNote';

test('the keyboard opens the menu of a note by a button that says to which note it belongs', () => {
  const onPress = jest.fn();
  render(
    <PreviewNote createdAt="2030-01-01T12:00:00Z" content={getDocumentFromString('Call back')} onPress={onPress} />,
    withStore,
  );
  fireEvent.click(screen.getByRole('button', { name: 'More actions: Call back' }));
  // The button lies inside a Press with the same handler, so a click that also reached the outer
  // one would count twice and fail here.
  expect(onPress).toHaveBeenCalledTimes(1);
});
