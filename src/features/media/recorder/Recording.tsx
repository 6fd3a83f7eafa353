/*
 * Draws the strip of a running recording: a button to delete it, the wave, the time and a button
 * to save it. It keeps no state of the recording; duration and volumes come in as props, and the
 * buttons only call back. With each new volume the wave gets one more cell at its end and scrolls
 * there, so the newest bar stays in view.
 */
import { useRef } from 'react';
import { FlatList, type TextStyle, View, type ViewStyle } from 'react-native';
import { Press } from '@/design/buttons/Press';
import { Icon } from '@/design/icons/Icon';
import { Text } from '@/design/text/Text';
import { colors } from '@/design/theme/colors';
import { BIG_HIT_SLOP } from '@/design/theme/constants';
import { deepMemo } from '@/design/theme/deepMemo';
import { spacing } from '@/design/theme/spacing';
import { useColours } from '@/design/theme/useColours';
import { useControlLabels } from '@/i18n/controlLabels';
import { renderWave, WAVE_WIDTH } from '../components/voice/renderWave';
import { toClock } from '../logic/toClock';

const HEIGHT = 36;

type Props = {
  onDelete: () => void;
  onSave: () => void;
  /** In milliseconds. */
  duration: number;
  /** The volume from 0 to 1, oldest value first. */
  metering: number[];
};

/** Shows a running recording, with buttons to save and to delete it. */
export const Recording = deepMemo(function Recording({ onDelete, onSave, duration, metering }: Props) {
  const { ink: color, surface: backgroundColor } = useColours();
  const labels = useControlLabels();
  // Empty until the first volume has arrived, because the list is not rendered before that.
  const list = useRef<FlatList<number>>(null);
  return (
    <View style={[$strip, { backgroundColor }]}>
      <Press feedback="dim" label={labels.discardRecording} hitSlop={BIG_HIT_SLOP} onPress={onDelete} style={$button}>
        <Icon name="trash2" size={18} color={color} />
      </Press>
      <View style={$waves}>
        {metering.length > 0 && (
          <FlatList
            ref={list}
            horizontal
            data={metering}
            keyExtractor={getKey}
            renderItem={renderCell}
            getItemLayout={getLayout}
            scrollEnabled={false}
            showsHorizontalScrollIndicator={false}
            onContentSizeChange={() => list.current?.scrollToEnd({ animated: true })}
          />
        )}
      </View>
      <Text preset="Text sm" numberOfLines={1} text={toClock(duration / 1000)} color={color} style={$time} />
      <Press
        feedback="dim"
        label={labels.keepRecording}
        hitSlop={BIG_HIT_SLOP}
        onPress={onSave}
        style={[$button, { backgroundColor: colors.common.primary }]}
      >
        <Icon name="check" size={18} color={colors.greyscale.white} />
      </Press>
    </View>
  );
});

/**
 * The index will do as a key, since new volumes are added only at the end and a bar keeps its
 * place. The volumes themselves can repeat.
 */
const getKey = (_: number, index: number) => String(index);
/**
 * Tells the list where each cell is without measuring it, which scrolling to the end relies on.
 * This is right only while a cell is exactly `WAVE_WIDTH` wide: cell 10 starts at 10 *
 * `WAVE_WIDTH`.
 */
const getLayout = (_: unknown, index: number) => ({ length: WAVE_WIDTH, offset: WAVE_WIDTH * index, index });
const renderCell = ({ item, index }: { item: number; index: number }) => (
  <View style={$cell}>{renderWave(item, index)}</View>
);

const $strip: ViewStyle = {
  flexDirection: 'row',
  alignItems: 'center',
  gap: spacing.xs,
  height: HEIGHT,
  borderRadius: 24,
  paddingHorizontal: 4,
};
const $button: ViewStyle = {
  width: 28,
  height: 28,
  borderRadius: 14,
  alignItems: 'center',
  justifyContent: 'center',
};
const $waves: ViewStyle = { flex: 1, height: HEIGHT, overflow: 'hidden' };
const $cell: ViewStyle = { height: HEIGHT, justifyContent: 'center' };
/**
 * Digits of equal width keep the wave beside the time from shifting as the seconds count up.
 */
const $time: TextStyle = { fontVariant: ['tabular-nums'] };
