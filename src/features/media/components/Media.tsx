/*
 * Turns a content type into an icon on a tinted tile. The type becomes an extension, the extension
 * an icon name, and anything not in the table ends as the plain file icon. Without a content type
 * the tile stays empty.
 */
import { type ColorValue, type StyleProp, View, type ViewStyle } from 'react-native';
import { onFirstUse } from '@/design/shared/onFirstUse';
import { borders } from '@/design/theme/borders';
import { useColours } from '@/design/theme/useColours';
import { getExtension } from '@/model/fileKinds';
import type { FileIconName } from './FileIcon';

const FileIcon = onFirstUse(async () => (await import('./FileIcon')).FileIcon);

/**
 * The key type includes `undefined` so that the result of `getExtension` can be looked up without
 * a check.
 */
const names = new Map<string | undefined, FileIconName>([
  ['doc', 'document'],
  ['docx', 'document'],
  ['ppt', 'presentation'],
  ['pptx', 'presentation'],
  ['xls', 'spreadsheet'],
  ['xlsx', 'spreadsheet'],
  ['pdf', 'pdf'],
]);

/**
 * "note" is no MIME type, so it is handled before the extension is looked up.
 */
const getFileIconName = (contentType: string): FileIconName =>
  contentType === 'note' ? 'note' : (names.get(getExtension(undefined, contentType)) ?? 'file');

type Props = {
  /** A MIME type, or "note" for a note. */
  contentType?: string | null;
  size?: number;
  style?: StyleProp<ViewStyle>;
  color?: ColorValue;
};

/** A square with the icon of the file type. */
export function Media({ contentType, size = 32, style, color }: Props) {
  const { hint, softLine: backgroundColor } = useColours();
  const iconColor = color || hint;
  // The corners grow with the tile but never fall below `borders.sm`: a size of 100 gives at least
  // 15.
  const borderRadius = Math.max(borders.sm, size * 0.15);
  return (
    <View style={[$tile, { width: size, height: size, borderRadius, backgroundColor }, style]}>
      {contentType ? <FileIcon name={getFileIconName(contentType)} size={size * 0.8} color={iconColor} /> : null}
    </View>
  );
}

const $tile: ViewStyle = { alignItems: 'center', justifyContent: 'center' };
