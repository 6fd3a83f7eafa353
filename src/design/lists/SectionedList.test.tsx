import { render, screen } from '@testing-library/react';
import { Text } from 'react-native';
import { flattenSections } from './flattenSections';
import { SectionedList } from './SectionedList';

const sections = [
  { title: 'Empty', rows: [] },
  { title: 'Groups', rows: [{ name: 'Sales' }, { name: 'Support' }] },
];

test('each header is before its rows and knows whether the section is empty', () => {
  render(
    <SectionedList
      data={sections}
      childrenKey="rows"
      renderHeader={({ item }) => <Text>{`${item.title}${item.isEmpty ? ' (none)' : ''}`}</Text>}
      renderItem={({ item }: { item: { name: string } }) => <Text>{item.name}</Text>}
    />,
  );
  expect(screen.getAllByText(/./).map((line) => line.textContent)).toEqual([
    'Empty (none)',
    'Groups',
    'Sales',
    'Support',
  ]);
});

test('a list is empty if none of its sections has rows', () => {
  expect(flattenSections(sections.slice(0, 1), 'rows').isEveryEmpty).toBe(true);
  expect(flattenSections(sections, 'rows').isEveryEmpty).toBe(false);
  expect(flattenSections(undefined).isEveryEmpty).toBe(true);
});
