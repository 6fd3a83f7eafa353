/*
 * Builds the last look at a share before it is sent on: the receivers as labels, a field for a
 * note, and the card of the shared message. Nothing is stored here. Pressing the receivers calls
 * `goBack`, typing calls `setMessage`, and the parent owns both the selection and the text.
 */
import type { TextStyle, ViewStyle } from 'react-native';
import { withHaptic } from '@/core/helpers/withHaptic';
import { Press } from '@/design/buttons/Press';
import { TextInputField } from '@/design/inputs/TextInputField';
import { Divider } from '@/design/stackSheet/Divider';
import { useColours } from '@/design/theme/useColours';
import { InputField } from '@/features/contacts/components/shared/InputField';
import { useLocalization } from '@/i18n/useLocalization';
import { getNameString } from '@/model/names';
import { KeyboardAwareScrollView } from '@/platform/KeyboardAvoidance';
import { isGroup, type TeamchatReceiver } from '../../logic/receivers';
import { Shared, type SharedProps } from '../sharedCard/Shared';

type Props = {
  shared: SharedProps;
  /**
   * Shown in the given order, both as labels and in the spoken label.
   */
  contacts: readonly TeamchatReceiver[];
  /** Goes back to the choice of receivers. */
  goBack: () => void;
  /** Called for every typed letter. The field keeps the text itself, so nothing has to render for it. */
  setMessage: (text: string) => void;
};

/** Shows the shared message and its receivers, with a text field for a note. */
export function Preview({ shared, contacts, goBack, setMessage }: Props) {
  const { t } = useLocalization();
  const { surface } = useColours();
  const { receivers, message } = t.inbox.shareToTeamchat.preview;
  // One list feeds the visible labels and the accessibility label, so both name the same
  // receivers. A group without a name gives an empty string. For a group "Sales" and a person "Ann
  // Lee" the spoken part after the title is "Sales, Ann Lee".
  const labels = contacts.map((one) => ({
    id: one.id,
    name: isGroup(one) ? (one.name ?? '') : getNameString(t, one.firstName, one.lastName),
    style: $label,
  }));
  // Depends on the theme, so it is made in the component and placed after `$divider`, not in the
  // constant.
  const line = { backgroundColor: surface };
  return (
    <KeyboardAwareScrollView
      bottomOffset={80}
      keyboardShouldPersistTaps="handled"
      showsVerticalScrollIndicator={false}
      contentContainerStyle={$content}
    >
      <Press
        feedback="dim"
        label={`${receivers()}: ${labels.map(({ name }) => name).join(', ')}`}
        onPress={withHaptic(goBack, 'light')}
      >
        <InputField title={receivers()} lists={labels} containerStyle={$receivers} contactListProps={labelsLook} />
      </Press>
      <TextInputField
        multiline
        title={message.title()}
        helper={message.helper()}
        placeholder={message.placeholder()}
        onChangeText={setMessage}
        style={$note}
        errorContainerStyle={$noError}
      />
      <Divider style={[$divider, line]} />
      <Shared {...shared} />
    </KeyboardAwareScrollView>
  );
}

/**
 * Without a limit each receiver is shown, and the labels wrap onto more lines instead of being cut
 * off.
 */
const labelsLook = { limit: Number.POSITIVE_INFINITY, containerStyle: { flexWrap: 'wrap', gap: 4 } as const };

const $content: ViewStyle = { padding: 16, paddingBottom: 120 };
const $receivers: ViewStyle = { marginBottom: 16, paddingVertical: 8 };
/**
 * A label is as wide as its name but no wider than the row. It has no right margin, since the gap
 * of 4 in `labelsLook` already separates the labels.
 */
const $label: ViewStyle = { height: 26, maxWidth: '100%', flexGrow: 0, marginRight: 0 };
const $note: TextStyle = { minHeight: 97, textAlignVertical: 'top' };
/**
 * No error is passed for the note, so the container for it takes no space.
 */
const $noError: ViewStyle = { display: 'none' };
const $divider: ViewStyle = { height: 1, marginTop: 24, marginBottom: 12 };
