import type { ViewStyle } from 'react-native';

/** The round mark at the top of a list that is being refreshed. */
export const $refreshMark: ViewStyle = {
  width: 36,
  height: 36,
  borderRadius: 18,
  alignItems: 'center',
  justifyContent: 'center',
  boxShadow: '0px 1px 6px rgba(0, 0, 0, 0.2)',
};
