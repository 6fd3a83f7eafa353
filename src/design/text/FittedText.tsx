import { type ComponentProps, useImperativeHandle, useLayoutEffect, useRef } from 'react';
import { type HostInstance, Text as PlatformText } from 'react-native';
import { shrinkToFit } from '@/platform/shrinkToFit';

/** A text with `adjustsFontSizeToFit`, which the browser does not know. */
export function FittedText({ ref, ...rest }: ComponentProps<typeof PlatformText>) {
  const host = useRef<HostInstance>(null);
  useImperativeHandle(ref, () => host.current as HostInstance);
  useLayoutEffect(() => shrinkToFit(host.current));
  return <PlatformText {...rest} ref={host} />;
}
