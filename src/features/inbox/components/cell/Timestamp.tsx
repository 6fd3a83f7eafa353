import { Text } from 'react-native';
import { useLook } from './look';

export const Timestamp = ({ title = '' }: { title?: string }) => (
  <Text numberOfLines={1} style={useLook().timestamp}>
    {title}
  </Text>
);
