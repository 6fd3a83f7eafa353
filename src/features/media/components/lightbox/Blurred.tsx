import { Image } from 'expo-image';
import { StyleSheet } from 'react-native';

/** The colours of a file, until it shows itself. */
export const Blurred = ({ blurhash }: { blurhash?: string | null }) =>
  blurhash ? <Image source={{ blurhash }} contentFit="cover" aria-hidden style={StyleSheet.absoluteFill} /> : null;
