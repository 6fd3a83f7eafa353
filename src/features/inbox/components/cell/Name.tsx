import { Text, type TextProps } from 'react-native';
import { useLook } from './look';

export function Name({ title = '', style, ...rest }: TextProps & { title?: string }) {
  return (
    <Text numberOfLines={1} ellipsizeMode="tail" {...rest} style={[useLook().name, style]}>
      {title}
    </Text>
  );
}
