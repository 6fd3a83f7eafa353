/*
 * Shows emoji in a recycling list of title rows and lines of equal cells, filtered by a search
 * field. Typed text goes through a delay into `useEmojiRows`, which returns the rows for the
 * current column count and cell size. A long press stores the emoji and its position in `held`,
 * which opens `ToneBar` over the list. A pick in the list or in the bar ends in `select`, which
 * tells the caller, updates the usage count and closes the bar.
 */
import { useEffect, useRef, useState } from 'react';
import { type TextStyle, View, type ViewStyle } from 'react-native';
import { useDelayed } from '@/core/helpers/useDelayed';
import { ModalSheet } from '@/design/lists/ModalSheet';
import { RecyclingList } from '@/design/lists/RecyclingList';
import { useSheetScroll } from '@/design/lists/useSheetScroll';
import { Spinner } from '@/design/loading/Spinner';
import { Text } from '@/design/text/Text';
import { text } from '@/design/text/textStyles';
import { useColours } from '@/design/theme/useColours';
import { useEmojiTexts } from '@/i18n/emojiTexts';
import { useLocalization } from '@/i18n/useLocalization';
import { type EmojiEntry, getEmojiName } from '@/model/emoji';
import { type EmojiQueryLogger, useEmojiQueryLog } from '../../hooks/useEmojiQueryLog';
import { type EmojiChoice, useEmojiRows } from '../../hooks/useEmojiRows';
import { useEmojiWords } from '../../hooks/useEmojiWords';
import { type EmojiRow, TITLE_HEIGHT } from '../../logic/layOutEmoji';
import { countEmoji } from '../../state/frequentEmoji';
import { Emoji } from './Emoji';
import { ToneBar } from './ToneBar';

type Props = EmojiChoice & {
  onEmojiSelected: (emoji: EmojiEntry) => void;
  width: number;
  emojiFontSize?: number;
  renderAheadOffset?: number;
  /** The space below the last line. */
  bottomInsets?: number;
  loggingFunction?: EmojiQueryLogger;
  verboseLoggingFunction?: boolean;
};

/** In ms. */
const SEARCH_DELAY = 200;
/** A wide screen shows more columns than these. */
const LEAST_COLUMNS = 7;
const WIDEST_CELL = 56;

/** All emoji by group, with a search. A long press on an emoji offers its skin colours. */
export function EmojiInput({
  onEmojiSelected,
  width,
  emojiFontSize = 30,
  renderAheadOffset = 1000,
  bottomInsets = 0,
  loggingFunction,
  verboseLoggingFunction = false,
  ...choice
}: Props) {
  const { faint: titleColor } = useColours();
  const { t } = useLocalization();
  const texts = useEmojiTexts();
  const words = useEmojiWords();
  const renderScrollComponent = useSheetScroll();
  // A ref, since a state would render the whole input again on each scroll event. It is read only
  // when a long press needs the position.
  const offset = useRef(0);
  const [typed, setTyped] = useState('');
  // Trimmed first, so that typing spaces alone starts no search.
  const query = useDelayed(typed.trim(), SEARCH_DELAY);
  // The emoji whose skin colours are open, and its position in the visible part of the list. With
  // a width of 390 the cells are 52 wide, so column 2 has its centre at 10 + 2.5 × 52 = 140. A row
  // at 600 in a list scrolled by 450 gives a `y` of 150.
  const [held, setHeld] = useState<{ emoji: EmojiEntry; place: { x: number; y: number } }>();

  // A width of 390 has room for 6 cells of 56, so the minimum of 7 applies. A width of 800 gives
  // 14 columns.
  const columns = Math.max(LEAST_COLUMNS, Math.floor(width / WIDEST_CELL));
  // Rounded down so that a full line never gets wider than the space between the side margins:
  // (390 - 20) / 7 becomes 52.
  const size = Math.floor((width - 2 * SIDE) / columns);
  const { rows, isNothingFound } = useEmojiRows(query, words, choice, { columns, size });
  // The second value is a query only if it found nothing, so successful searches do not reach the
  // log as failures.
  const logTyped = useEmojiQueryLog(loggingFunction, verboseLoggingFunction, isNothingFound ? query : '');

  // biome-ignore lint/correctness/useExhaustiveDependencies: a new list starts at its top
  useEffect(() => {
    // The list is built anew for the same two values. The old offset would put the bar in the
    // wrong place until the first scroll.
    offset.current = 0;
  }, [query, columns]);

  const release = () => setHeld(undefined);
  // Closes the bar at once, because the emoji it belongs to may be gone from the results. The log
  // gets the text as typed, without trimming or delay.
  const search = (value: string) => {
    release();
    logTyped(value);
    setTyped(value);
  };
  const select = (emoji: EmojiEntry) => {
    onEmojiSelected(emoji);
    // A coloured emoji counts for the plain one from which it is derived. Leaving the option out
    // means counting is on. Nothing waits for the saving, so a slow storage does not hold up the
    // pick.
    if (choice.enableFrequentlyUsedEmoji !== false) void countEmoji((emoji.derivedFrom ?? emoji).char);
    release();
  };
  /** A long press on an emoji without skin colours does nothing; it must not pick the emoji. */
  const hold = (emoji: EmojiEntry, row: EmojiRow, column: number) =>
    setHeld(emoji.tones && { emoji, place: { x: SIDE + (column + 0.5) * size, y: row.y - offset.current } });

  // A row with a title is a heading; any other row holds one line of emoji.
  const renderRow = ({ item }: { item: EmojiRow }) =>
    item.title ? (
      <Text text={texts[item.title]} style={[text.reactionPickerCategory, $title, { color: titleColor }]} />
    ) : (
      <View style={$line}>
        {item.emoji?.map((emoji, column) => (
          <Emoji
            key={emoji.char}
            data={emoji}
            name={getEmojiName(emoji, words)}
            size={emojiFontSize}
            onPress={select}
            onLongPress={() => hold(emoji, item, column)}
            style={{ width: size, height: size }}
          />
        ))}
      </View>
    );

  return (
    <View style={$fill}>
      <ModalSheet.SearchBar title={t.common.search()} onFocus={release} onChange={search} autoFocus={false} />
      {!words && query !== '' && <Spinner size="small" style={$notice} />}
      {isNothingFound && (
        <Text
          text={texts.nothingFound}
          align="center"
          style={[text.reactionPickerCategory, $notice, { color: titleColor }]}
        />
      )}
      <View style={$fill}>
        <RecyclingList
          // A new key for each search scrolls its results back to the top.
          key={`${query} ${columns}`}
          data={rows}
          keyExtractor={(row) => row.key}
          getItemType={(row) => (row.title ? 'title' : 'line')}
          renderItem={renderRow}
          estimatedItemSize={size}
          drawDistance={renderAheadOffset}
          onScroll={({ nativeEvent }) => {
            offset.current = nativeEvent.contentOffset.y;
            // The position of the bar was computed for the offset at the time of the press, so it
            // would no longer fit after scrolling.
            release();
          }}
          keyboardShouldPersistTaps="handled"
          renderScrollComponent={renderScrollComponent}
          contentContainerStyle={{ paddingBottom: bottomInsets + 16, paddingHorizontal: SIDE }}
        />
        {held && (
          <ToneBar
            {...held}
            name={getEmojiName(held.emoji, words)}
            width={width}
            fontSize={emojiFontSize}
            onPress={select}
          />
        )}
      </View>
    </View>
  );
}

/**
 * Used for the cell size, the centre of a pressed emoji and the padding of the list. These three
 * must agree, or the bar would not line up with its emoji.
 */
const SIDE = 10;
const $fill: ViewStyle = { flex: 1 };
const $line: ViewStyle = { flexDirection: 'row' };
/**
 * The height is shared with the layout code, which works with row positions, so it must not be
 * changed here alone.
 */
const $title: TextStyle = { height: TITLE_HEIGHT, paddingTop: 12, paddingHorizontal: 6 };
const $notice = { margin: 20 };
