/*
 * Joins the route's contact, the store and three loads into one form. The fields appear only if
 * the contact is in the store and all three loads have ended without failure; otherwise a
 * placeholder offers a retry. Both header buttons go through `leave`, which deals with unsaved
 * changes first and differs only in what it closes, while the floating button saves directly. The
 * field states, errors and the save itself belong to `useEditContactForm`.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';
import { View, type ViewStyle } from 'react-native';
import type { RouteParams } from '@/core/navigation/types';
import { useAppSelector } from '@/core/store/store';
import { NotLoaded } from '@/design/emptyState/NotLoaded';
import { useCloseOnce } from '@/design/shared/useCloseOnce';
import { useLeaveRoute } from '@/design/shared/useLeaveRoute';
import { StackSheet } from '@/design/stackSheet/StackSheet';
import { useLocalization } from '@/i18n/useLocalization';
import { KeyboardAwareScrollView } from '@/platform/KeyboardAvoidance';
import { deleteExtraContactHandle } from '../actions/deleteExtraContactHandle';
import { AttributeField } from '../components/edit/AttributeField';
import { useAttributeDetails, useContactAttributes, useContactDetails } from '../hooks/contactLoaders';
import { useEditContactForm } from '../hooks/useEditContactForm';
import { useUnsavedChanges } from '../hooks/useUnsavedChanges';
import type { FormField } from '../logic/editForm';
import { getContactAttributes, getContactToEdit } from '../state/selectors';

/** The form that edits a contact. */
export default function EditContactScreen() {
  const { contactId, conversationId, edits } = useRoute<RouteProp<RouteParams, 'EditContactProfile'>>().params;
  const { t } = useLocalization();
  const texts = t.contactProfile.editProfile;
  // Not the contact as other screens show it: a change that the platform has not confirmed is
  // missing here, so the form still treats it as something to send.
  const contact = useAppSelector((state) => getContactToEdit(state, contactId));
  const attributes = useAppSelector(getContactAttributes);
  const details = useContactDetails(contactId);
  const values = useAttributeDetails(contactId);
  const definitions = useContactAttributes();
  const isLoading = details.isLoading || values.isLoading || definitions.isLoading;
  const hasFailed = details.hasFailed || values.hasFailed || definitions.hasFailed;
  const form = useEditContactForm(attributes, contact, edits);
  const close = useCloseOnce();
  // A form that was opened again can be above any other screen instead of the profile.
  const closeWithProfile = useLeaveRoute(edits ? 1 : 2);
  // The caller passes what follows a successful save, so the floating button and the question
  // about unsaved changes can share this.
  const save = (onSaved: () => void) => form.save(conversationId, onSaved);
  // Edits that are already being saved do not count as changes, otherwise leaving during a save
  // would ask about text that is on its way.
  const leave = useUnsavedChanges({
    title: texts.title(),
    hasChanges: form.isDirty && !form.isSaving,
    save,
    close,
  });

  // Repeats all three loads even if only one failed. The outcome is not awaited here, as it comes
  // back through the `hasFailed` and `isLoading` flags.
  const retry = () => {
    for (const loads of [details, values, definitions]) void loads.retry();
  };
  // A saved address is deleted at once, without waiting for the Save button. For example, a row
  // whose `handleId` matches one of the contact's handles starts the deletion, while a freshly
  // typed phone number is just emptied.
  const remove = ({ id, row }: FormField) => {
    const handle = contact?.handles?.find((one) => one.id === row.handleId);
    if (handle) deleteExtraContactHandle({ id: contactId, handle });
    // The address is not saved yet, so there is nothing to delete on the platform.
    else form.change(id, '');
  };

  return (
    <StackSheet.Container>
      <StackSheet.Header
        title={texts.title()}
        BackIcon={StackSheet.Back}
        onBackPress={() => leave(close)}
        ExitIcon={StackSheet.Exit}
        onExitPress={() => leave(closeWithProfile)}
      />
      {contact && !isLoading && !hasFailed ? (
        <KeyboardAwareScrollView
          bottomOffset={50}
          showsVerticalScrollIndicator={false}
          keyboardShouldPersistTaps="handled"
          keyboardDismissMode="interactive"
          contentContainerStyle={[$form, form.isSaving && $inert]}
        >
          {form.groups.map((group) => (
            <View key={group[0]?.row.id} style={$group}>
              {group.map((field, index) => (
                <AttributeField
                  key={field.id}
                  field={field}
                  isFirst={index === 0}
                  error={form.getError(field)}
                  onChange={(value) => form.change(field.id, value)}
                  onDelete={() => remove(field)}
                  register={form.register(field.id)}
                />
              ))}
            </View>
          ))}
        </KeyboardAwareScrollView>
      ) : (
        <NotLoaded hasFailed={hasFailed} onRetry={retry} />
      )}
      {(form.isDirty || form.isSaving) && (
        <StackSheet.FloatingSave
          variant="gradient"
          title={texts.save()}
          isLoading={form.isSaving}
          onPress={() => !form.isSaving && save(close)}
        />
      )}
    </StackSheet.Container>
  );
}

const $form: ViewStyle = { paddingTop: 16, paddingHorizontal: 16, paddingBottom: 200, gap: 24 };
/**
 * Applied while a save runs, so that a press can neither focus a field nor delete an address in
 * the middle of it.
 */
const $inert: ViewStyle = { pointerEvents: 'none' };
const $group: ViewStyle = { gap: 8 };
