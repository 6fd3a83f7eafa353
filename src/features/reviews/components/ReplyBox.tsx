/*
 * Shows a multi-line field and a send button for the reply to a review. The text lives in the
 * store under the draft id that sendReply reads too, so typing writes it there and the button
 * passes on only the review's id. When sendReply empties the draft after a success, the field
 * becomes empty and the button disabled without further work here.
 */
import { View, type ViewStyle } from 'react-native';
import { store, useAppSelector } from '@/core/store/store';
import { CorvalineButton } from '@/design/buttons/CorvalineButton';
import { Pointer } from '@/design/headers/Pointer';
import { TextInputField } from '@/design/inputs/TextInputField';
import { adaptable } from '@/design/theme/adaptable';
import { colors } from '@/design/theme/colors';
import { useColours } from '@/design/theme/useColours';
import { useTheme } from '@/design/theme/useTheme';
import { setDraft } from '@/features/composer/state/composers';
import { selectDraftMessage } from '@/features/composer/state/selectors';
import { useLocalization } from '@/i18n/useLocalization';
import { getReplyDraftId, sendReply } from '../actions/sendReply';

/** The text field for a public reply to a review. The text is kept until it is sent, even if the screen closes. */
export function ReplyBox({ reviewId }: { reviewId: string }) {
  const { key } = useTheme();
  const { accent, hint, surface: muted } = useColours();
  const { t } = useLocalization();
  const id = getReplyDraftId(reviewId);
  const value = useAppSelector((state) => selectDraftMessage(state, id));
  const change = (text: string) => store.dispatch(setDraft({ id, value: text }));

  // Matches the check in sendReply, which trims as well: ' \n' leaves the button disabled. Only
  // the check trims, so the field keeps the spaces and line breaks as they are typed.
  const canSend = value.trim() !== '';
  const label = t.reviews.sendReply();
  return (
    <View style={$row}>
      <Pointer color={hint} style={$pointer} />
      <View style={$column}>
        <View style={$field}>
          <TextInputField
            testID="REVIEW_REPLY"
            multiline
            value={value}
            onChangeText={change}
            placeholder={label}
            withClear={false}
            textAlignVertical="top"
            containerStyle={$box}
            style={$input}
          />
        </View>
        <CorvalineButton
          label={label}
          disabled={!canSend}
          onPressed={() => sendReply(reviewId)}
          customContainerStyle={[$button, { backgroundColor: canSend ? accent : muted }]}
          customTextStyle={!canSend && { color: adaptable(key, colors.lunar.dark500, colors.lightmode.text.disabled) }}
        />
      </View>
    </View>
  );
}

const $row: ViewStyle = { flexDirection: 'row', marginTop: 16, paddingHorizontal: 16 };
const $pointer: ViewStyle = { margin: 0, marginTop: 8, marginRight: 8 };
/**
 * Puts the button at the right edge. Children are no longer stretched under this alignment, so
 * `$field` has to ask for the full width itself.
 */
const $column: ViewStyle = { flex: 1, alignItems: 'flex-end' };
const $field: ViewStyle = { alignSelf: 'stretch' };
/**
 * The height is fixed, so a long text does not push the button down. The input fills the box
 * through its height of 100%.
 */
const $box: ViewStyle = { height: 106, alignItems: 'flex-start' };
const $input: ViewStyle = { height: '100%', paddingVertical: 10 };
const $button: ViewStyle = { width: 94, height: 40 };
