import { Image } from 'expo-image';
import { StyleSheet } from 'react-native';

/** A blurred preview while the file loads. */
export const Blurred = ({ blurhash }: { blurhash?: string | null }) =>
  blurhash ? <Image source={{ blurhash }} contentFit="cover" aria-hidden style={StyleSheet.absoluteFill} /> : null;
