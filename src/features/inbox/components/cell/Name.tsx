import type { TextProps } from 'react-native';
import { PlainText } from '@/design/text/PlainText';
import { useLook } from './useLook';

export function Name({ title = '', style, ...rest }: TextProps & { title?: string }) {
  return (
    <PlainText numberOfLines={1} ellipsizeMode="tail" {...rest} style={[useLook().name, style]}>
      {title}
    </PlainText>
  );
}
