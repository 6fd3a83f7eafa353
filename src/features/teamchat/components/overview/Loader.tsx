/*
 * Draws a grey square and a bar in the shape of a chat row, so that the list has rows before its
 * data arrives.
 */
import { View, type ViewStyle } from 'react-native';
import { SkeletonContainer } from '@/design/shared/SkeletonContainer';

/** The placeholder of a chat while the list loads. */
export const Loader = () => (
  <SkeletonContainer style={$row}>
    <View style={$icon} />
    <View style={$name} />
  </SkeletonContainer>
);

const $row: ViewStyle = {
  flexDirection: 'row',
  alignItems: 'center',
  gap: 14,
  paddingVertical: 10,
  paddingHorizontal: 20,
  backgroundColor: 'transparent',
};
const $icon: ViewStyle = { width: 20, height: 20, borderRadius: 4 };
/**
 * Takes the width that the icon and the gap leave over.
 */
const $name: ViewStyle = { flex: 1, height: 20, borderRadius: 4 };
