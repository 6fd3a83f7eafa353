/*
 * Picks the component for one node of the library tree and indents it by its depth; `isOpen`
 * matters only for folders, `isTicked` and `isSingle` only for files.
 */
import type { ViewStyle } from 'react-native';
import { ExpandableFolder } from '@/design/lists/ExpandableFolder';
import { isFolder, type LibraryNode } from '../../logic/fileLibrary';
import { LibraryFile } from './LibraryFile';

type Props = { node: LibraryNode; isOpen: boolean; isTicked: boolean; isSingle: boolean; onPress: () => void };

/** A folder that opens inside the list, or a file with a checkbox. */
export function LibraryRow({ node, isOpen, isTicked, isSingle, onPress }: Props) {
  // A node at level 2 starts 2 * 16 = 32 from the left. The right margin stays at 16 for every
  // level, so deeper rows become narrower.
  const $indent: ViewStyle = { marginLeft: node.level * STEP, marginRight: STEP };
  if (isFolder(node))
    return <ExpandableFolder title={node.name} expanded={isOpen} onPress={onPress} style={[$folder, $indent]} />;
  return <LibraryFile file={node} isTicked={isTicked} isSingle={isSingle} onPress={onPress} style={$indent} />;
}

const STEP = 16;
const $folder: ViewStyle = { height: 48, paddingHorizontal: 0 };
