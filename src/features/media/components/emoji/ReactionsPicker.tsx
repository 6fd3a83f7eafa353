/*
 * Puts `EmojiInput` into a bottom sheet and passes the picked character to the reaction handler
 * for the kind of message. The target comes from the route parameters. The sheet is closed first,
 * and the reaction is sent only if that succeeded.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { RouteParams } from '@/core/navigation/types';
import type { ModalContentProps } from '@/design/modals/types';
import { reactionHandlers } from '@/design/quickActions/reactionHandlers';
import type { ReactionTarget } from '@/design/quickActions/types';
import { BottomSheet } from '@/design/sheet/BottomSheet';
import { useSheet } from '@/design/sheet/sheetContext';
import { SCREEN_WIDTH } from '@/design/text/screen';
import type { EmojiEntry } from '@/model/emoji';
import { EmojiInput } from './EmojiInput';

/**
 * Anything other than the two known variants, including a missing one, counts as a note.
 */
const toVariant = (variant?: string): NonNullable<ReactionTarget['variant']> =>
  variant === 'teamchat' || variant === 'inbox' ? variant : 'notes';

/** The sheet with all emoji, for a reaction to a message or a note. */
export default function ReactionsPicker({ dismiss }: ModalContentProps) {
  const { conversationId, messageId, variant } = useRoute<RouteProp<RouteParams, 'Modal'>>().params;
  const { bottom } = useSafeAreaInsets();
  const sheet = useSheet();
  // The screen width is a first guess that lets the emoji be laid out at once. `onLayout` then
  // replaces it with the real width of the sheet.
  const [width, setWidth] = useState(SCREEN_WIDTH);

  // An effect event sees the latest `dismiss` without being a dependency, so a new function from
  // the parent does not run the effect again.
  const leave = useEffectEvent(() => dismiss?.());
  // Without a message there is nothing to react to, so the modal leaves.
  useEffect(() => {
    if (!messageId) void leave();
  }, [messageId]);

  const react = ({ char }: EmojiEntry) => {
    // The result of `close` guards against a second press, which would otherwise send the same
    // reaction again and so remove it.
    if (!sheet.close()) return;
    const target = { conversationId, messageId, variant: toVariant(variant) };
    // If no handler is registered for the variant, the sheet closes and nothing else happens.
    reactionHandlers[target.variant]?.(char, target);
  };
  return (
    <BottomSheet.Container>
      <View style={$place} onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}>
        <EmojiInput
          width={width}
          emojiFontSize={28}
          enableFrequentlyUsedEmoji={false}
          renderAheadOffset={500}
          bottomInsets={bottom}
          onEmojiSelected={react}
        />
      </View>
    </BottomSheet.Container>
  );
}

const $place: ViewStyle = { flex: 1, marginTop: 6 };
