import { View, type ViewStyle } from 'react-native';
import { haptic } from '@/core/helpers/haptic';
import { openBottomSheet } from '@/core/navigation/navigationService';
import { useAppSelector } from '@/core/store/store';
import { getMembers } from '@/core/store/team/selectors';
import { useMembers } from '@/core/store/team/useMembers';
import { CorvalineButton } from '@/design/buttons/CorvalineButton';
import { Category } from '@/design/inputs/Category';
import { TextInputField } from '@/design/inputs/TextInputField';
import { useCloseOnce } from '@/design/shared/useCloseOnce';
import { Divider } from '@/design/stackSheet/Divider';
import { StackSheet } from '@/design/stackSheet/StackSheet';
import { adaptable } from '@/design/theme/adaptable';
import { colors } from '@/design/theme/colors';
import { useTheme } from '@/design/theme/useTheme';
import { AttachmentStrip } from '@/features/composer/components/AttachmentStrip';
import { SelectInputField } from '@/features/contacts/components/edit/SelectInputField';
import { selectImages } from '@/features/media/logic/selectImages';
import { useLocalization } from '@/i18n/useLocalization';
import { getDisplayName } from '@/model/names';
import { KeyboardAwareScrollView } from '@/platform/KeyboardAvoidance';
import { dismissKeyboard } from '@/platform/keyboard';
import { prepareLayoutAnimation } from '@/platform/layoutAnimation';
import { ProfilePicture } from '../components/ProfilePicture';
import { useBugReportForm } from '../hooks/useBugReportForm';
import {
  getBugReportCategories,
  isMessageChannelExtraData,
  isWithPlatformSelection,
  platforms,
} from '../logic/bugReportChoices';
import { sendReportPatiently } from '../state/sendReport';

/** Tells the makers what does not work. */
export default function BugReportScreen() {
  const { t } = useLocalization();
  const { key } = useTheme();
  const texts = t.bugReport;
  const close = useCloseOnce();
  const { values, problems, change, changeCategory, submit } = useBugReportForm();
  const { category, channel, platform, attachments } = values;
  useMembers();
  const members = useAppSelector((state) => getMembers(state, values.members));

  /** The keyboard would come back over the picker. */
  const opening = (open: () => void) => () => {
    haptic.light();
    dismissKeyboard();
    open();
  };
  const addFiles = async () => {
    haptic.medium();
    const all = await selectImages(attachments);
    if (all) change({ attachments: all });
  };
  const send = () => {
    if (!submit()) return haptic.error();
    close(() => {
      haptic.medium();
      void sendReportPatiently(values);
    });
  };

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
      >
        <View testID="BUG_REPORT_SELECT_CATEGORY">
          <SelectInputField
            {...select}
            title={texts.category()}
            value={getBugReportCategories(t).find(({ id }) => id === category)?.title}
            error={problems.category || undefined}
            onPress={opening(() =>
              openBottomSheet('SelectBugReportCategory', {
                onSelect: (next) => {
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
              value={channel?.title}
              error={problems.extra || undefined}
              onPress={opening(() =>
                openBottomSheet('BugReportChannel', {
                  variant: category === 'MESSAGING' ? 'added' : 'all',
                  onSelect: (item) => change({ channel: item }),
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
                    onSelect: (ids) => change({ members: ids }),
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
                    onSelect: (ids) => change({ platform: ids }),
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
        <Divider style={[$line, { backgroundColor: adaptable(key, colors.lunar.dark150, colors.greyscale.grey930) }]} />
        <Category
          title={texts.attachments.title()}
          helper={texts.attachments.helper()}
          description={texts.attachments.description()}
          descriptionProps={{ numberOfLines: 2 }}
        />
        <AttachmentStrip
          attachments={attachments}
          onRemovePress={(index) => change({ attachments: attachments.filter((_, place) => place !== index) })}
          style={$tile}
          containerStyle={{ paddingHorizontal: 0 }}
        />
        <ProfilePicture icon="upload" title={texts.attachment()} onPress={addFiles} style={$upload} />
        <View testID="BUG_REPORT_SEND" style={$send}>
          <CorvalineButton label={texts.send()} onPressed={send} />
        </View>
      </KeyboardAwareScrollView>
    </StackSheet.Container>
  );
}

const $form: ViewStyle = { padding: 16, paddingBottom: 60, gap: 12 };
const $line: ViewStyle = { height: 1, marginHorizontal: -16, marginBottom: 12 };
const $tile: ViewStyle = { width: 64, height: 64 };
const $upload: ViewStyle = { alignSelf: 'flex-start', marginTop: 8 };
const $send: ViewStyle = { marginTop: 24 };
