/*
 * Runs the pickers inside real routes and checks what the user sees and what the caller receives.
 * Two tests use the single and multiple pickers with a save, one covers the search, and the last
 * one renders `PickerFrame` directly to control when its items arrive. The helpers at the top
 * share three options and find the search field and the save button by role.
 */
import { fireEvent, screen } from '@testing-library/react';
import { useState } from 'react';
import { Text } from 'react-native';
import { pressTwice } from '../../../test/pressTwice';
import { renderRoutes } from '../../../test/renderRoutes';
import MultiSelect from './MultiSelect';
import { PickerFrame } from './PickerFrame';
import SingleSelect from './SingleSelect';

/**
 * The ids are the names in lower case, so "Hours" has the id "hours". Reports contain ids, while
 * rows are found by name.
 */
const data = ['Minutes', 'Hours', 'Days'].map((name) => ({ id: name.toLowerCase(), name }));
const start = () => renderRoutes({ SingleSelect, MultiSelect });
const search = (text: string) => fireEvent.change(screen.getByRole('searchbox'), { target: { value: text } });
/**
 * A query that returns null instead of throwing, so that a test can also check that the button is
 * absent.
 */
const save = () => screen.queryByRole('button', { name: 'Save' });

test('a search filters the options, and shows a message if there are none', async () => {
  const { open } = start();
  await open('SingleSelect', { data, onSelect: jest.fn() });
  // A function, because the rows have to be read anew after each search.
  const names = () => screen.queryAllByRole('radio').map((row) => row.textContent);
  expect(names()).toEqual(['Minutes', 'Hours', 'Days']);
  search('hour');
  expect(names()).toEqual(['Hours']);
  search('xyz');
  expect(names()).toEqual([]);
  // Throws if the text is missing, so it needs no `expect`.
  screen.getByText('No search result');
  search('');
  expect(names()).toEqual(['Minutes', 'Hours', 'Days']);
});

test('a choice is reported once, when it is saved, and only the picker closes', async () => {
  const { open, routes } = start();
  const onSelect = jest.fn();
  // Lies under the picker being tested. If the second press closed one more route, this one would
  // be gone from the list below.
  await open('MultiSelect', { data });
  await open('SingleSelect', { data, selectedId: 'hours', onSelect });
  // Nothing has changed yet: the choice is still "hours".
  expect(save()).toBeNull();
  // The second press clears the choice. That is still a change from the initial option.
  fireEvent.click(screen.getByRole('radio', { name: 'Days' }));
  fireEvent.click(screen.getByRole('radio', { name: 'Days' }));
  // Two presses on the same element, as with a hasty double tap. Only the first may close and
  // report.
  await pressTwice(save() as HTMLElement);
  expect(routes()).toEqual(['Main', 'MultiSelect']);
  // One call with one argument, undefined. The outer list holds the calls, the inner one the
  // arguments.
  expect(onSelect.mock.calls).toEqual([[undefined]]);
});

test('chosen options are reported in the order in which they were chosen', async () => {
  const { open } = start();
  const onSelect = jest.fn();
  await open('MultiSelect', { data, selectedIds: ['minutes', 'hours'], onSelect });
  fireEvent.click(screen.getByRole('checkbox', { name: 'Minutes' }));
  fireEvent.click(screen.getByRole('checkbox', { name: 'Minutes' }));
  fireEvent.click(save() as HTMLElement);
  // Unticking leaves ["hours"], and ticking again appends "minutes" at the end. The save button
  // has to appear although the same two options are ticked, because their order differs from the
  // initial one.
  expect(onSelect.mock.calls).toEqual([[['hours', 'minutes']]]);
});

/**
 * Starts with undefined items, as during loading, and gets them when "Load" is pressed. The save
 * button's slot holds that control, since it is shown without a list too.
 */
function LatePicker() {
  const [items, setItems] = useState<typeof data>();
  return (
    <PickerFrame
      items={items}
      searchKeys={['name']}
      getKey={({ id }) => id}
      rowHeight={50}
      renderRow={({ name }) => <Text role="option">{name}</Text>}
      saveButton={<Text onPress={() => setItems(data)}>Load</Text>}
    />
  );
}

test('a text that was typed before the options have loaded filters them too', async () => {
  const { open } = renderRoutes({ LatePicker });
  await open('LatePicker');
  // No list exists yet. The frame has to keep the text and apply it once the items arrive.
  search('hour');
  fireEvent.click(screen.getByText('Load'));
  expect(screen.getAllByRole('option').map((row) => row.textContent)).toEqual(['Hours']);
});
