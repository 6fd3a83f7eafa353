/*
 * Shows a horizontal list that starts with the camera tile and goes on with the photos it is
 * given. The parent owns the selection: the strip looks up each photo's number in it by `uri`, and
 * passes presses up. Tiles, gaps and padding add up to the same margin of 16 at both ends.
 */
import { View, type ViewStyle } from 'react-native';
import { RecyclingList } from '@/design/lists/RecyclingList';
import { renderSheetScroll } from '@/design/lists/renderSheetScroll';
import type { LocalAttachment } from '@/model/files';
import type { LibraryPhoto } from '@/platform/pickers.types';
import { getPlace } from '../../logic/photoSelection';
import { Camera, SIZE } from './Camera';
import { Photo } from './Photo';

type Props = {
  photos: LibraryPhoto[];
  selection: LocalAttachment[];
  onPhotoPress: (photo: LibraryPhoto) => void;
  onCameraPress: () => void;
};

/** The camera and the newest photos in one row. */
export function PhotoStrip({ photos, selection, onPhotoPress, onCameraPress }: Props) {
  // The number depends on `selection`, which is not part of the item. That is why the list also
  // gets it as `extraData`: the photos stay the same when one is ticked, but their numbers change.
  const renderPhoto = ({ item }: { item: LibraryPhoto }) => (
    <View style={$slot}>
      <Photo
        uri={item.uri}
        name={item.filename}
        count={getPlace(selection, item.uri)}
        onPress={() => onPhotoPress(item)}
      />
    </View>
  );
  return (
    <View style={$strip}>
      <RecyclingList
        horizontal
        data={photos}
        keyExtractor={getKey}
        renderItem={renderPhoto}
        extraData={selection}
        estimatedItemSize={SIZE + GAP}
        ListHeaderComponent={<Camera onPress={onCameraPress} style={$camera} />}
        renderScrollComponent={renderSheetScroll}
        contentContainerStyle={$ends}
      />
    </View>
  );
}

const getKey = ({ uri }: LibraryPhoto) => uri;

const GAP = 10;
const $strip: ViewStyle = { height: SIZE, marginVertical: 16 };
/**
 * The last slot already ends with a gap of 10, so 6 more make the 16 of the left side.
 */
const $ends: ViewStyle = { paddingLeft: 16, paddingRight: 16 - GAP };
const $camera: ViewStyle = { marginRight: GAP };
/**
 * The gap is padding inside the slot, so a slot is `SIZE + 10` wide, which is the size the list is
 * told to expect.
 */
const $slot: ViewStyle = { paddingRight: GAP };
