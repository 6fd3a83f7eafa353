/*
 * Draws a round face: the icon if there is one, else the picture, else the initials. `Avatar` puts
 * a cross or an online sign around it and is a button only in the variant "delete". The only state
 * is in `Face`, the address that failed last. Comparing it with `url` chooses between picture and
 * initials, and a returning connection clears it.
 */
import type { ImageStyle } from 'expo-image';
import { useEffect, useState } from 'react';
import { type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';
import { useControlLabels } from '@/i18n/controlLabels';
import { addNetworkListener } from '@/platform/network';
import { Press } from '../buttons/Press';
import type { IconComponent } from '../icons/types';
import { Picture } from '../images/Picture';
import { Close } from '../shared/Close';
import { colors } from '../theme/colors';
import { deepMemo } from '../theme/deepMemo';
import { Initials } from './Initials';
import { Online } from './Online';

type AvatarProps = {
  /** Whom the "delete" button removes, for screen readers. */
  name?: string;
  url?: string | null;
  initials?: string;
  size?: number;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  withOnlineIndicator?: boolean;
  isOnline?: boolean;
  indicatorSize?: number;
  /** "delete" makes the avatar a button with a cross, for a person who can be removed from a choice. */
  variant?: 'default' | 'delete';
  /** Only for "delete". */
  onPress?: () => void;
  Icon?: IconComponent;
};

export const Avatar = deepMemo(function Avatar({
  size = 30,
  withOnlineIndicator = false,
  isOnline,
  indicatorSize,
  variant = 'default',
  onPress,
  name,
  ...face
}: AvatarProps) {
  const labels = useControlLabels();
  const layers = (
    <>
      {variant === 'delete' && <Close size={size / 2.6} style={$close} />}
      <Face {...face} size={size} />
      {withOnlineIndicator && (
        <View style={$online}>
          <Online size={indicatorSize} isOnline={Boolean(isOnline)} />
        </View>
      )}
    </>
  );
  if (variant !== 'delete') return <View>{layers}</View>;
  // Without a name the initials say who is removed. `filter` drops empty parts, so no stray space
  // remains.
  return (
    <Press feedback="shrink" onPress={onPress} label={[labels.remove, name || face.initials].filter(Boolean).join(' ')}>
      {layers}
    </Press>
  );
});

type FaceProps = Pick<AvatarProps, 'url' | 'initials' | 'style' | 'textStyle' | 'Icon'> & { size: number };

function Face({ url, initials, style, textStyle, Icon, size }: FaceProps) {
  // Holds the address instead of a flag, so that a new `url` gets its own attempt without a reset.
  const [failedUrl, setFailedUrl] = useState<string>();
  // A picture that failed without a connection loads when the connection is back.
  useEffect(() => {
    if (!failedUrl) return;
    // Only a change from offline to online clears the failure. Clearing it at each report of a
    // connection would load an address again that is simply broken.
    let wasOffline = false;
    return addNetworkListener(({ isConnected }) => {
      if (isConnected === false) wasOffline = true;
      else if (wasOffline) setFailedUrl(undefined);
    });
  }, [failedUrl]);
  const $round = { width: size, height: size, borderRadius: size / 2 };
  // An icon wins over `url` and `initials`. At a size of 30 it is 15 wide.
  if (Icon)
    return (
      <View style={[$round, $center, style]}>
        <Icon size={size / 2} color={colors.text.primary} />
      </View>
    );
  if (!url || url === failedUrl)
    return <Initials size={size} initials={initials} textStyle={textStyle} style={style} />;
  return (
    <Picture
      source={url}
      cachePolicy="memory"
      onError={() => setFailedUrl(url)}
      style={[$round, style as StyleProp<ImageStyle>]}
    />
  );
}

const $center: ViewStyle = { alignItems: 'center', justifyContent: 'center' };
/**
 * The cross comes before the face in the tree, so it needs the `zIndex` to lie above it.
 */
const $close: ViewStyle = { position: 'absolute', right: -2, top: -4.5, zIndex: 1 };
const $online: ViewStyle = { position: 'absolute', right: -3, bottom: -2 };
