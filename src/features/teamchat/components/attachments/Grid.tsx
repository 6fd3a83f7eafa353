/*
 * Lays out attachments as square tiles that wrap into rows. The column count limits the width of
 * the whole grid and also selects the percentage width of a tile, and the two have to fit
 * together. Each tile reports its own attachment when pressed.
 */
import { View, type ViewStyle } from 'react-native';
import { Press } from '@/design/buttons/Press';
import { borders } from '@/design/theme/borders';
import { useColours } from '@/design/theme/useColours';
import { Image } from '@/features/media/components/Image';
import { Video } from '@/features/media/components/Video';
import { isVideo } from '@/model/fileKinds';
import type { TeamchatAttachment } from '@/model/teamChat';

type Props = {
  attachments: readonly TeamchatAttachment[];
  /**
   * Meant for 2 or 3: any number other than 2 gets tiles of 31%, which suit three in a row.
   */
  columns: number;
  onPress: (attachment: TeamchatAttachment) => void;
  onLongPress?: () => void;
};

const TILE = 100;
/**
 * Used for the maximum width and for the column gap alike. Three columns give 3 * 108 - 8 = 316;
 * tiles of 31% are then about 98 wide, and with two gaps they take up 310.
 */
const GAP = 8;

/** Shows pictures and videos side by side. */
export function Grid({ attachments, columns, onPress, onLongPress }: Props) {
  const borderColor = useColours().line;
  return (
    <View style={[$grid, { maxWidth: columns * (TILE + GAP) - GAP }]}>
      {attachments.map((attachment) => {
        const { id, fileName, contentType, fileUrl: url, thumbnailUrl, blurhash } = attachment;
        const file = { id, url, thumbnailUrl, blurhash, style: $fill };
        return (
          <Press
            key={id}
            feedback="dim"
            label={fileName}
            onPress={() => onPress(attachment)}
            onLongPress={onLongPress}
            style={[$tile, { borderColor, width: columns === 2 ? '48%' : '31%' }]}
          >
            {isVideo(fileName, contentType) ? <Video {...file} playSize={30} /> : <Image {...file} fileId={id} />}
          </Press>
        );
      })}
    </View>
  );
}

const $grid: ViewStyle = { flexDirection: 'row', flexWrap: 'wrap', columnGap: GAP, rowGap: 10 };
/** A tile shrinks on narrow phones, so that all of a row fit beside each other. */
const $tile: ViewStyle = { aspectRatio: 1, borderWidth: 1, borderRadius: borders.md, overflow: 'hidden' };
/**
 * The tile clips its content to rounded corners, so the picture itself has none.
 */
const $fill: ViewStyle = { width: '100%', height: '100%', borderRadius: 0 };
