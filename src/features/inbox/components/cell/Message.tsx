import { type StyleProp, Text, type TextStyle } from 'react-native';
import { useLook } from './look';

type Props = { title?: string; style?: StyleProp<TextStyle> };

export const Message = ({ title = '', style }: Props) => (
  <Text numberOfLines={1} ellipsizeMode="tail" style={[useLook().message, style]}>
    {title}
  </Text>
);
