import { type ComponentProps, useImperativeHandle, useLayoutEffect, useRef } from 'react';
import { type HostInstance, Text as PlatformText } from 'react-native';
import { shrinkToFit } from '@/platform/shrinkToFit';

/** Implements `adjustsFontSizeToFit`, which react-native-web does not support. */
export function FittedText({ ref, ...rest }: ComponentProps<typeof PlatformText>) {
  const host = useRef<HostInstance>(null);
  useImperativeHandle(ref, () => host.current as HostInstance);
  // After each render: another text or style needs another size.
  useLayoutEffect(() => shrinkToFit(host.current));
  return <PlatformText {...rest} ref={host} />;
}
