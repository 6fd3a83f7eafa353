/*
 * Collects a bug report and sends it. The values and their problems live in the form hook; the
 * screen renders them and passes changes back. Category, channel, members and platforms are chosen
 * in sheets of their own, which answer through callbacks in their route params. The category
 * decides which extra fields are shown. Sending first lets the form check itself, then closes the
 * screen with the sending as its follow-up.
 */
import { View, type ViewStyle } from 'react-native';
import { haptic } from '@/core/helpers/haptic';
import { withHaptic } from '@/core/helpers/withHaptic';
import { openBottomSheet } from '@/core/navigation/navigationService';
import { useAppSelector } from '@/core/store/store';
import { getMembers } from '@/core/store/team/selectors';
import { useMembers } from '@/core/store/team/useMembers';
import { AccentButton } from '@/design/buttons/AccentButton';
import { Category } from '@/design/inputs/Category';
import { SelectInputField } from '@/design/inputs/SelectInputField';
import { TextInputField } from '@/design/inputs/TextInputField';
import { ThemedRefreshControl } from '@/design/lists/ThemedRefreshControl';
import { Channel } from '@/design/shared/Channel';
import { useCloseOnce } from '@/design/shared/useCloseOnce';
import { Divider } from '@/design/stackSheet/Divider';
import { StackSheet } from '@/design/stackSheet/StackSheet';
import { useColours } from '@/design/theme/useColours';
import { usePicking } from '@/features/media/hooks/usePicking';
import { useLocalization } from '@/i18n/useLocalization';
import { getDisplayName } from '@/model/names';
import { KeyboardAwareScrollView } from '@/platform/KeyboardAvoidance';
import { dismissKeyboard } from '@/platform/keyboard';
import { prepareLayoutAnimation } from '@/platform/layoutAnimation';
import { sendReportPatiently } from '../actions/sendReport';
import { BugReportAttachments } from '../components/BugReportAttachments';
import { useBugReportForm } from '../hooks/useBugReportForm';
import { useMessageChannels } from '../hooks/useMessageChannels';
import {
  getBugReportCategories,
  isMessageChannelExtraData,
  isWithPlatformSelection,
  platforms,
} from '../logic/bugReportChoices';

/** The form to report a problem with the app. */
export default function BugReportScreen() {
  const { t } = useLocalization();
  const { surface } = useColours();
  const texts = t.bugReport;
  const close = useCloseOnce();
  // There are several ways to change the values: change for typed text, changeAttachments for
  // files, changeCategory for the category, and choose for answers of the other pickers, which
  // also names the problem the answer belongs to.
  const { values, problems, change, changeAttachments, choose, changeCategory, submit } = useBugReportForm();
  // The attachments get waitFor to report a pending pick, and isPicking then puts the send button
  // into its loading state. Without this link a report could leave before its video is ready.
  const { isPicking, waitFor } = usePicking();
  const { category, channel, platform } = values;
  // Of this hook and the next one, the screen itself uses nothing but refresh. The names shown
  // below come from the store and from the form.
  const colleagues = useMembers();
  const channels = useMessageChannels();
  // The form keeps ids. The members are looked up just to show their names, so a renamed colleague
  // appears with the new name without a change to the form.
  const members = useAppSelector((state) => getMembers(state, values.members));

  /** Closes the keyboard before a picker opens; otherwise it would come back and cover the picker. */
  const opening = (open: () => void) => () => {
    // Opening takes the function that opens a sheet and returns the press handler, so each select
    // field below gets the same three steps in the same order.
    haptic.light();
    dismissKeyboard();
    open();
  };
  // Pulling down reloads members and channels side by side. Neither waits for the other, and void
  // marks that the results are not awaited here.
  const refresh = () => {
    void colleagues.refresh();
    void channels.refresh();
  };
  const send = () => {
    // If the form does not pass its check, the screen stays open with a haptic error, and the
    // fields show their problems.
    if (!submit()) return haptic.error();
    // The report is handed to close as a callback instead of being sent here, so leaving does not
    // wait for the network. It takes the values of this render, the ones that submit has just
    // accepted.
    close(withHaptic(() => sendReportPatiently(values)));
  };

  // Shared by all select fields, so the channel, member and platform fields show the placeholder
  // text of the category too.
  const select = { placeholder: texts.placeholders.category() };
  return (
    <StackSheet.Container>
      <StackSheet.Header title={t.profile.bugReport()} BackIcon={StackSheet.Exit} onBackPress={() => close()} />
      <KeyboardAwareScrollView
        testID="BUG_REPORT_FORM"
        bottomOffset={50}
        showsVerticalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={$form}
        refreshControl={<ThemedRefreshControl onRefresh={refresh} />}
      >
        <View testID="BUG_REPORT_SELECT_CATEGORY">
          <SelectInputField
            {...select}
            title={texts.category()}
            value={getBugReportCategories(t).find(({ id }) => id === category)?.title}
            error={problems.category || undefined}
            onPress={opening(() =>
              openBottomSheet('SelectBugReportCategory', {
                // The sheet calls this with the chosen category, while this form is still mounted
                // below it.
                onSelect: (next) => {
                  // Has to come before the change of the state: the animation applies to the next
                  // layout, and a new category can add or remove whole fields.
                  prepareLayoutAnimation();
                  changeCategory(next);
                },
              }),
            )}
          />
        </View>
        {isMessageChannelExtraData(category) && (
          <View testID="BUG_REPORT_SELECT_EXTRA">
            <SelectInputField
              {...select}
              title={texts.sendingMessages.label()}
              icon={channel && <Channel type={channel.channel} size={20} />}
              value={channel?.title}
              error={problems.extra || undefined}
              onPress={opening(() =>
                openBottomSheet('BugReportChannel', {
                  variant: category === 'MESSAGING' ? 'added' : 'all',
                  // Stores the whole item, as the field needs both its type for the icon and its
                  // title. The sheet gets the variant 'added' for MESSAGING, where the channel is
                  // one the workspace has; other categories with this field offer the fixed list.
                  onSelect: (item) => choose('extra', { channel: item }),
                }),
              )}
            />
          </View>
        )}
        {isWithPlatformSelection(category) && (
          <>
            <View testID="BUG_REPORT_SELECT_EXTRA">
              <SelectInputField
                {...select}
                title={texts.notifications.user()}
                value={members.map(({ firstName, lastName }) => getDisplayName(firstName, lastName)).join(', ')}
                error={problems.extra || undefined}
                onPress={opening(() =>
                  openBottomSheet('BugReportMembers', {
                    selectedMembers: values.members,
                    // Members use the problem key 'extra', just as the channel does, because both
                    // fields read problems.extra. The ids replace the former ones completely; the
                    // sheet was given the current ids to start from.
                    onSelect: (ids) => choose('extra', { members: ids }),
                  }),
                )}
              />
            </View>
            <View testID="BUG_REPORT_SELECT_CHANNEL">
              <SelectInputField
                {...select}
                title={texts.notifications.platform()}
                value={platform.map((one) => platforms.find(({ id }) => id === one)?.title).join(', ')}
                error={problems.platform || undefined}
                onPress={opening(() =>
                  openBottomSheet('SelectPlatform', {
                    selected: platform,
                    // Platforms have a problem key of their own, so this field and the one for
                    // members can show errors independently. The value is a list of ids, and the
                    // field translates them into titles joined by commas.
                    onSelect: (ids) => choose('platform', { platform: ids }),
                  }),
                )}
              />
            </View>
          </>
        )}
        <TextInputField
          testID="BUG_REPORT_TITLE"
          title={texts.title()}
          placeholder={texts.placeholders.title()}
          value={values.title}
          onChangeText={(title) => change({ title })}
          error={problems.title || undefined}
          editable
        />
        <TextInputField
          testID="BUG_REPORT_DESCRIPTION"
          title={texts.description()}
          placeholder={texts.placeholders.description()}
          value={values.description}
          onChangeText={(description) => change({ description })}
          error={problems.description || undefined}
          counter={texts.descriptionLength()}
          editable
          multiline
          style={{ minHeight: 120, textAlignVertical: 'top' }}
        />
        <Divider style={[$line, { backgroundColor: surface }]} />
        <Category
          title={texts.attachments.title()}
          helper={texts.attachments.helper()}
          description={texts.attachments.description()}
          descriptionProps={{ numberOfLines: 2 }}
        />
        <BugReportAttachments attachments={values.attachments} onChange={changeAttachments} waitFor={waitFor} />
        <View testID="BUG_REPORT_SEND" style={$send}>
          <AccentButton label={texts.send()} isLoading={isPicking} onPressed={send} />
        </View>
      </KeyboardAwareScrollView>
    </StackSheet.Container>
  );
}

/**
 * The gap of 12 separates all fields, so they need no margins of their own.
 */
const $form: ViewStyle = { padding: 16, paddingBottom: 60, gap: 12 };
/**
 * The negative margin cancels the form's padding of 16, which lets the line reach both edges. If
 * that padding changes, this has to follow.
 */
const $line: ViewStyle = { height: 1, marginHorizontal: -16, marginBottom: 12 };
/**
 * Adds to the gap of the form: 12 + 24 = 36 above the button.
 */
const $send: ViewStyle = { marginTop: 24 };
