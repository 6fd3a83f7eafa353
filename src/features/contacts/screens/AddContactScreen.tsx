/*
 * Shows the form for a new contact and sends it. A press has the form checked first; valid values
 * go to `save`, which adds the contact, loads its details and hands both to the screen that opened
 * the form. What a failure leads to depends on whether the form is still open, whether the contact
 * was already added and whether its address is taken. A busy lock keeps a second request from
 * starting meanwhile.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';
import { type ComponentRef, useRef } from 'react';
import type { TextInput, TextStyle, ViewStyle } from 'react-native';
import { ErrorMsg } from '@/core/api/ErrorMsg';
import { RestApi } from '@/core/api/RestApi';
import { haptic } from '@/core/helpers/haptic';
import { push } from '@/core/navigation/navigationService';
import type { RouteParams } from '@/core/navigation/types';
import { store } from '@/core/store/store';
import { TextInputField } from '@/design/inputs/TextInputField';
import { useBusy } from '@/design/shared/useBusy';
import { useCloseOnce } from '@/design/shared/useCloseOnce';
import { useIsOpen } from '@/design/shared/useIsOpen';
import { StackSheet } from '@/design/stackSheet/StackSheet';
import { Text } from '@/design/text/Text';
import { useColours } from '@/design/theme/useColours';
import { useLocalization } from '@/i18n/useLocalization';
import { KeyboardAwareScrollView } from '@/platform/KeyboardAvoidance';
import { useNewContactForm } from '../hooks/useNewContactForm';
import { isAddressTaken } from '../logic/isAddressTaken';
import { toNewContact } from '../logic/toNewContact';
import { addContact } from '../state/newConversationActions';
import type { NewContactFormValues } from '../state/types';

type Field = ComponentRef<typeof TextInput>;

/** The form that adds a new contact. */
export default function AddContactScreen() {
  const { params } = useRoute<RouteProp<RouteParams, 'AddContact'>>();
  const { onAdded, onContactExistsError } = params;
  const { t } = useLocalization();
  const { hint } = useColours();
  const texts = t.startConversation.addContact;
  // `edits` holds the values of a form that was left before its request failed, so they need not
  // be typed again.
  const { values, error, typeCommunication, changeCode, change, submit } = useNewContactForm(params.edits);
  const { isBusy: isLoading, begin, end } = useBusy();
  const address = useRef<Field>(null);
  const firstName = useRef<Field>(null);
  const lastName = useRef<Field>(null);
  const close = useCloseOnce();
  const isOpen = useIsOpen();

  // Takes the form as an argument and does not read `values`, so a retry sends exactly what
  // failed. Failed requests are handled inside, which is why `press` need not wait for the
  // promise.
  const save = async (form: NewContactFormValues) => {
    // A second request would find the address taken.
    if (!begin()) return;
    const { contact, username, query } = toNewContact(form);
    haptic.medium();
    // Tells the two requests apart in the `catch`: once true, the contact exists and just its
    // details are missing.
    let isAdded = false;
    try {
      // `unwrap` throws if the action was rejected. Without it a failed request would look like a
      // success and never reach the `catch`.
      const { id } = await store.dispatch(addContact(contact)).unwrap();
      isAdded = true;
      const { data } = await RestApi.getContactDetails(id);
      // `username` and `query` come last and replace fields of the same name in the details.
      // Without a typed name `username` is undefined. The lock is not released after a success,
      // because the form is closing.
      if (isOpen() && close()) onAdded({ ...data, username, query });
    } catch (failure) {
      // Returns before `end`, as there is no open form left to unlock.
      if (!isOpen()) {
        // Nobody waits for the details any more.
        if (!isAdded) ErrorMsg.showUnsaved(t, failure, () => push('AddContact', { ...params, edits: form }));
        return;
      }
      // Must come before the retry is offered: `save` gives up at `begin` while the lock is held.
      end();
      // If only the details could not be loaded, the contact exists: the retry finds its address taken.
      if (!isAddressTaken(failure)) return ErrorMsg.showWithRetry(t, failure, () => save(form));
      // Reached when the address belongs to an existing contact, which may be the one this form
      // added before its details failed to load. The caller gets the search text to find it.
      if (close()) onContactExistsError(query);
    }
  };
  // Serves both the button and the "done" key of the last field. If `submit` returns no form, the
  // focus goes to the address, the field that shows the error.
  const press = () => {
    const form = submit();
    if (form) void save(form);
    else address.current?.focus();
  };

  // With "submit" a field keeps its focus when the return key is pressed, so the keyboard stays up
  // while the focus moves on to the next field. The fields are locked during a request, so the
  // text on screen stays the text that was sent.
  const shared = { editable: !isLoading, submitBehavior: 'submit', autoCorrect: false } as const;
  return (
    <StackSheet.Container>
      <StackSheet.Header title={texts.title()} BackIcon={StackSheet.Exit} onBackPress={() => close()} />
      <KeyboardAwareScrollView
        bottomOffset={50}
        showsVerticalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={$form}
      >
        <Text color={hint} text={texts.description()} style={$introduction} />
        <TextInputField
          {...shared}
          ref={address}
          autoFocus
          title={texts.email.title()}
          placeholder={texts.email.placeholder()}
          value={values.communication.value}
          onChangeText={typeCommunication}
          variant={values.communication.type}
          callingCode={values.communication.code}
          onCallingCodeChange={changeCode}
          // For phone numbers too: their keyboard has no letters, and an e-mail address can begin with a digit.
          inputMode="email"
          autoCapitalize="none"
          autoComplete="off"
          returnKeyType="next"
          onSubmitEditing={() => firstName.current?.focus()}
          error={error}
          errorContainerStyle={!error && $noMessage}
        />
        <TextInputField
          {...shared}
          ref={firstName}
          title={texts.firstName.title()}
          helper={texts.firstName.helper()}
          placeholder={texts.firstName.placeholder()}
          value={values.firstName}
          onChangeText={(name) => change({ firstName: name })}
          returnKeyType="next"
          onSubmitEditing={() => lastName.current?.focus()}
          errorContainerStyle={$noMessage}
        />
        <TextInputField
          {...shared}
          ref={lastName}
          title={texts.lastName.title()}
          helper={texts.lastName.helper()}
          placeholder={texts.lastName.placeholder()}
          value={values.lastName}
          onChangeText={(name) => change({ lastName: name })}
          returnKeyType="done"
          onSubmitEditing={press}
          errorContainerStyle={$noMessage}
        />
      </KeyboardAwareScrollView>
      <StackSheet.FloatingSave title={texts.next()} onPress={press} isLoading={isLoading} />
    </StackSheet.Container>
  );
}

/**
 * The large bottom padding lets the last field scroll clear of the floating button.
 */
const $form: ViewStyle = { padding: 16, paddingBottom: 120, gap: 16 };
const $introduction: TextStyle = { marginBottom: 4 };
/**
 * Takes the empty message area out of the layout. The address field drops this style as soon as it
 * has an error to show.
 */
const $noMessage: ViewStyle = { display: 'none' };
