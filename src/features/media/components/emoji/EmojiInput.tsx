import { useBottomSheetScrollableCreator } from '@gorhom/bottom-sheet';
import { useState } from 'react';
import { type TextStyle, View, type ViewStyle } from 'react-native';
import { useDelayed } from '@/core/helpers/useDelayed';
import { Press } from '@/design/buttons/Press';
import { ModalSheet } from '@/design/lists/ModalSheet';
import { RecyclingList } from '@/design/lists/RecyclingList';
import { Text } from '@/design/text/Text';
import { text } from '@/design/text/text';
import { adaptable } from '@/design/theme/adaptable';
import { colors } from '@/design/theme/colors';
import { useTheme } from '@/design/theme/useTheme';
import { useEmojiTexts } from '@/i18n/emojiTexts';
import { useLocalization } from '@/i18n/useLocalization';
import { type EmojiEntry, type EmojiGroup, emojiGroups, findEmoji } from '@/model/emoji';

type Props = {
  onEmojiSelected: (emoji: string) => void;
  width: number;
  /** Space kept free below the last line. */
  bottomInsets?: number;
};

type Row = { key: string; title?: EmojiGroup; emoji?: EmojiEntry[] };

const SEARCH_DELAY = 200;
const LEAST_COLUMNS = 7;
const WIDEST_CELL = 56;
const TITLE_HEIGHT = 34;

function toLines(emoji: EmojiEntry[], columns: number, name: string): Row[] {
  const count = Math.ceil(emoji.length / columns);
  return Array.from({ length: count }, (_, line) => ({
    key: `${name}${line}`,
    emoji: emoji.slice(line * columns, (line + 1) * columns),
  }));
}

/** All emoji by group, under a search. */
export function EmojiInput({ onEmojiSelected, width, bottomInsets = 0 }: Props) {
  const { key } = useTheme();
  const { t } = useLocalization();
  const texts = useEmojiTexts();
  const renderScrollComponent = useBottomSheetScrollableCreator();
  const [typed, setTyped] = useState('');
  const query = useDelayed(typed.trim(), SEARCH_DELAY);

  const columns = Math.max(LEAST_COLUMNS, Math.floor(width / WIDEST_CELL));
  const size = Math.floor((width - 2 * SIDE) / columns);
  const rows = query
    ? toLines(findEmoji(query), columns, `${query} `)
    : emojiGroups.flatMap(({ key: title, emoji }) => [{ key: title, title }, ...toLines(emoji, columns, title)]);
  const titleColor = adaptable(key, colors.lunar.dark500, colors.lightmode.text.grey);

  const renderRow = ({ item }: { item: Row }) =>
    item.title ? (
      <Text text={texts[item.title]} style={[text.reactionPickerCategory, $title, { color: titleColor }]} />
    ) : (
      <View style={$line}>
        {item.emoji?.map(({ char, words }) => (
          <Press
            key={char}
            feedback="shrink"
            label={`${char} ${words}`}
            onPress={() => onEmojiSelected(char)}
            style={[$cell, { width: size, height: size }]}
          >
            <Text text={char} style={$emoji} />
          </Press>
        ))}
      </View>
    );

  return (
    <View style={$keyboard}>
      <ModalSheet.SearchBar title={t.common.search()} onChange={setTyped} autoFocus={false} />
      {rows.length === 0 ? (
        <Text
          text={texts.nothingFound}
          align="center"
          style={[text.reactionPickerCategory, $nothing, { color: titleColor }]}
        />
      ) : (
        <RecyclingList
          // What was found begins at the top again.
          key={`${query} ${columns}`}
          data={rows}
          keyExtractor={(row) => row.key}
          getItemType={(row) => (row.title ? 'title' : 'line')}
          renderItem={renderRow}
          estimatedItemSize={size}
          keyboardShouldPersistTaps="handled"
          renderScrollComponent={renderScrollComponent}
          contentContainerStyle={{ paddingBottom: bottomInsets + 16, paddingHorizontal: SIDE }}
        />
      )}
    </View>
  );
}

const SIDE = 10;
const $keyboard: ViewStyle = { flex: 1 };
const $line: ViewStyle = { flexDirection: 'row' };
const $cell: ViewStyle = { alignItems: 'center', justifyContent: 'center' };
const $emoji: TextStyle = { fontSize: 28, lineHeight: 36 };
const $title: TextStyle = { height: TITLE_HEIGHT, paddingTop: 12, paddingHorizontal: 6 };
const $nothing: TextStyle = { margin: 20 };
