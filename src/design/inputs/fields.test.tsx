/*
 * Checks the date field, the text field and the country helpers through what a user or caller gets
 * from them. The components are rendered in jsdom and driven by events, while the country tests
 * run on the real table and the phone library's metadata, so a change in either data source can
 * fail them.
 */
import { fireEvent, render, screen } from '@testing-library/react';
import { findCountries, findCountryByCallingCode, getCountries, toCallingCode } from './countries';
import { DateInputField } from './DateInputField';
import { getMainCountry } from './getMainCountry';
import { TextInputField } from './TextInputField';
import { getDefaultCallingCode } from './useCountryCodePreference';

beforeAll(() => {
  HTMLDialogElement.prototype.showModal = jest.fn(); // jsdom has none.
});
// Done in a hook, so that the real clock comes back even if an assertion fails while fake timers
// are on.
afterEach(() => void jest.useRealTimers());

test.each([
  ['2027-03-01T09:30:00', '01.03.2027'],
  ['no date', ''],
  ['', ''],
])('the date field shows the value "%s" as "%s" and opens the picker', (value, shown) => {
  render(<DateInputField title="Day" placeholder="DD.MM.YYYY" value={value} />);
  expect(screen.getByPlaceholderText<HTMLInputElement>('DD.MM.YYYY').value).toBe(shown);
  fireEvent.click(screen.getByRole('button', { name: /^Day/ }));
  expect(document.querySelector('dialog input')).toBeTruthy();
});

test('the picker cannot save an emptied date', () => {
  render(<DateInputField title="Day" value="2027-03-01T09:30:00" />);
  fireEvent.click(screen.getByRole('button', { name: /^Day/ }));
  const save = document.querySelector<HTMLButtonElement>('dialog [type=submit]');
  expect(save?.disabled).toBe(false);
  fireEvent.change(screen.getByLabelText('Day', { selector: 'input' }), { target: { value: '' } });
  expect(save?.disabled).toBe(true);
});

test('the picker offers no time before the moment when it is opened, also the second time', () => {
  jest.useFakeTimers({ now: new Date('2027-03-01T11:00') });
  render(<DateInputField variant="DATE_TIME" title="Day" minimumDate={() => new Date()} />);
  const openPicker = () => {
    fireEvent.click(screen.getByRole('button', { name: 'Day' }));
    return document.querySelector('dialog input');
  };
  expect(openPicker()).toMatchObject({ min: '2027-03-01T11:00', value: '2027-03-01T12:00' });
  // `showModal` is a mock, so the dialog never gets its `open` attribute and counts as hidden.
  // Without `hidden: true` the button would not be found.
  fireEvent.click(screen.getByRole('button', { name: 'Cancel', hidden: true }));
  // With the clock moved, a minimum computed only once would still give 11:00 below.
  jest.setSystemTime(new Date('2027-03-01T11:30'));
  expect(openPicker()).toMatchObject({ min: '2027-03-01T11:30', value: '2027-03-01T12:30' });
});

test('a text field reports spaces alone as an empty text, and has a clear button only if it is editable', () => {
  const onChangeText = jest.fn();
  const clear = () => screen.queryByRole('button', { hidden: true });
  const field = (editable?: boolean) => (
    <TextInputField title="Name" value="Marta" editable={editable} onChangeText={onChangeText} />
  );
  const { rerender } = render(field());
  const input = screen.getByRole('textbox', { name: 'Name' });
  fireEvent.focus(input);
  // The field has focus and a value, but `editable` is undefined, and only an explicit true shows
  // the button.
  expect(clear()).toBeNull();
  rerender(field(true));
  fireEvent.click(clear() as HTMLElement);
  fireEvent.change(input, { target: { value: '   ' } });
  fireEvent.change(input, { target: { value: ' Mia ' } });
  // In order: the clear button, three spaces reduced to an empty text, and a name whose outer
  // spaces are kept.
  expect(onChangeText.mock.calls).toEqual([[''], [''], [' Mia ']]);
});

test.each([
  ['49', 'DE'],
  ['44', 'GB'],
  ['1', 'US'],
  ['61', 'AU'],
  ['7', 'RU'],
  ['590', 'GP'],
])('the calling code +%s shows the flag of %s', async (code, country) => {
  expect(await findCountryByCallingCode(code)).toBe(country);
});

test('the phone library knows the calling code of every country, also where the list adds an area code', async () => {
  // Only the first code of each country is checked, after shortening: Jamaica's 1876 becomes 1.
  const codes = (await getCountries()).map(({ callingCode: [code = ''] }) => toCallingCode(code));
  expect(codes.filter((code) => !getMainCountry(code))).toEqual([]);
});

// "+" leaves no digits, so the whole sorted list comes back. "358" also begins Åland's 35818,
// which sorts before Finland by name, so the exact match has to be moved ahead.
test.each([
  ['+', 'Afghanistan'],
  ['+41', 'Switzerland'],
  ['0041', 'Switzerland'],
  ['358', 'Finland'],
  ['switz', 'Switzerland'],
])('the search for "%s" finds %s first', async (query, name) => {
  expect(findCountries(await getCountries(), query)[0]?.name).toBe(name);
});

test('countries have names in the requested language, and calling codes of digits only', async () => {
  const german = await getCountries('deu');
  expect(german.find(({ cca2 }) => cca2 === 'AT')).toEqual({ cca2: 'AT', name: 'Österreich', callingCode: ['43'] });
  expect(german.every(({ callingCode }) => callingCode.length && callingCode.every((code) => /^\d+$/.test(code)))).toBe(
    true,
  );
});

// "nl", "en-US" and a missing language match none of the supported ones, so they get the German
// default.
test.each([
  ['pt', '351'],
  ['en', '44'],
  ['nl', '49'],
  ['en-US', '49'],
  [undefined, '49'],
])('the default calling code for the language %s is +%s', (language, code) => {
  expect(getDefaultCallingCode(language).code).toBe(code);
});
