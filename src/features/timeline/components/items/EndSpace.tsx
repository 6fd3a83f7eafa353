import { View } from 'react-native';

/**
 * Keeps space free at the end of a text, for the time. Put it inside the text, so that the last line breaks if there is
 * no room for it.
 */
export const EndSpace = ({ width }: { width: number }) => width > 0 && <View style={{ width, height: 1 }} />;
