import type { ViewStyle } from 'react-native';
import { ExpandableFolder } from '@/design/lists/ExpandableFolder';
import type { CheckboxProps } from '@/design/shared/Checkbox';
import { isFolder, type LibraryNode } from '../../logic/fileLibrary';
import { Attachment } from './Attachment';

type Props = {
  node: LibraryNode;
  isOpen: boolean;
  isTicked: boolean;
  /** If only one file can be chosen, the others show no checkbox. */
  isSingle: boolean;
  onPress: () => void;
};

const SIZE = 19;

function getCheckbox(isSingle: boolean, checked: boolean): CheckboxProps | undefined {
  if (!isSingle) return { size: SIZE, checked };
  return checked ? { size: SIZE, checked, variant: 'circle', style: { borderRadius: 100 } } : undefined;
}

/** A folder that opens inside the list, or a file with a checkbox. */
export function LibraryRow({ node, isOpen, isTicked, isSingle, onPress }: Props) {
  const $indent: ViewStyle = { marginLeft: (node.level || 1) * STEP, marginRight: STEP };
  if (isFolder(node))
    return <ExpandableFolder title={node.name} expanded={isOpen} onPress={onPress} style={[$folder, $indent]} />;
  return (
    <Attachment
      id={node.id}
      title={node.name}
      url={node.fileUrl ?? undefined}
      thumbnailUrl={node.thumbnailUrl ?? undefined}
      blurhash={node.blurhash ?? undefined}
      contentType={node.contentType ?? undefined}
      checkbox={getCheckbox(isSingle, isTicked)}
      onPress={onPress}
      style={$indent}
    />
  );
}

const STEP = 16;
const $folder: ViewStyle = { height: 48, paddingHorizontal: 0 };
