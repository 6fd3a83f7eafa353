/*
 * Sets a `Category` as the heading of a group, with more space above than below so that it reads
 * as belonging to the rows under it.
 */
import type { ViewStyle } from 'react-native';
import { Category } from '@/design/inputs/Category';

export const SectionTitle = ({ title, testID }: { title: string; testID?: string }) => (
  <Category title={title} testID={testID} style={$title} />
);

const $title: ViewStyle = { marginTop: 16, marginBottom: 6, paddingHorizontal: 16 };
