/*
 * Edits the signed-in user's profile. The form hook holds the values, their errors and the phone
 * number; the screen adds the picture flow, the focus of the inputs and the order of saving. A
 * picture goes from the quick actions through waitFor into the form, and saving is blocked
 * meanwhile. A valid form closes first and leaves the request to the store.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';
import { type ComponentRef, useRef } from 'react';
import { type TextInput, type TextStyle, View, type ViewStyle } from 'react-native';
import { withHaptic } from '@/core/helpers/withHaptic';
import { openBottomSheet } from '@/core/navigation/navigationService';
import type { RouteParams } from '@/core/navigation/types';
import { getUserProfile } from '@/core/store/account/actions';
import { store } from '@/core/store/store';
import { Press } from '@/design/buttons/Press';
import { InputFieldVariants } from '@/design/inputs/InputFieldVariants';
import { TextInputField } from '@/design/inputs/TextInputField';
import { ThemedRefreshControl } from '@/design/lists/ThemedRefreshControl';
import { Spinner } from '@/design/loading/Spinner';
import { Avatar } from '@/design/people/Avatar';
import { useCloseOnce } from '@/design/shared/useCloseOnce';
import { Divider } from '@/design/stackSheet/Divider';
import { StackSheet } from '@/design/stackSheet/StackSheet';
import { Text } from '@/design/text/Text';
import { adaptable } from '@/design/theme/adaptable';
import { colors } from '@/design/theme/colors';
import { useColours } from '@/design/theme/useColours';
import { useTheme } from '@/design/theme/useTheme';
import { selectImage } from '@/features/media/actions/selectImages';
import { usePicking } from '@/features/media/hooks/usePicking';
import { useLocalization } from '@/i18n/useLocalization';
import { getInitials } from '@/model/names';
import { KeyboardAwareScrollView } from '@/platform/KeyboardAvoidance';
import { dismissKeyboard } from '@/platform/keyboard';
import { prepareLayoutAnimation } from '@/platform/layoutAnimation';
import { getAvatarVerticalQuickActions } from '../actions/getAvatarVerticalQuickActions';
import { saveProfile } from '../actions/saveProfile';
import { ProfilePicture } from '../components/ProfilePicture';
import { SaveText } from '../components/SaveText';
import { useEditProfileForm } from '../hooks/useEditProfileForm';

/**
 * The mounted native input, needed here for its focus method.
 */
type Field = ComponentRef<typeof TextInput>;

/** Edits the user's name, picture and phone number. */
export default function EditProfileScreen() {
  const { params } = useRoute<RouteProp<RouteParams, 'EditProfile'>>();
  const { t } = useLocalization();
  const { key } = useTheme();
  const { hint: quiet, ink, surface } = useColours();
  const close = useCloseOnce();
  // The route can carry edits to start from, so that changes which were refused can be shown
  // again. A plain opening has none.
  const form = useEditProfileForm(params?.edits);
  const { values, errors, phone, picture } = form;
  const { isPicking, waitFor } = usePicking();
  // The mounted inputs by field name. A ref is enough, since they are only used to move the focus
  // and must not cause a render.
  const fields = useRef<Partial<Record<string, Field | null>>>({});
  const texts = t.editProfile.new;

  const select = async () => {
    // Wrapping the promise in waitFor is what turns isPicking on while the picture is being
    // prepared. No result becomes an empty list, so picked is undefined and the form stays
    // untouched.
    const [picked] = (await waitFor(selectImage())) ?? [];
    if (!picked) return;
    // Prepared before the change, as it animates the layout that the change causes.
    prepareLayoutAnimation();
    form.change({ picture: picked });
  };
  /** Removes the newly chosen picture, so that the stored one shows again. A second press removes that one too. */
  const clear = () => {
    prepareLayoutAnimation();
    // The value has three meanings: a picked picture, null for removing the stored one, and
    // undefined for no change. With a stored and a newly picked picture, the first press gives
    // undefined and the stored one shows; the second finds undefined and gives null.
    form.change({ picture: values.picture ? undefined : null });
  };
  // Used by the avatar and by the text below it. The keyboard goes first, so that it does not
  // cover the sheet. The action for removing gets its handler only while there is a picture to
  // remove.
  const editPicture = () => {
    dismissKeyboard();
    openBottomSheet('QuickActions', {
      vertical: getAvatarVerticalQuickActions({ select, clear: picture ? clear : undefined }),
    });
  };
  const save = () => {
    // This guard is needed although the header shows a spinner, because the header still calls
    // save when pressed, and so does the return key of the phone field.
    if (isPicking) return;
    const wrong = form.submit();
    // Submit returns the name of a wrong field, or nothing if all is well. The names must match
    // those given to register; for one without a registered input nothing gets the focus, but
    // saving stops all the same.
    if (wrong) return fields.current[wrong]?.focus();
    // The values of this render are saved as a follow-up of closing, so the user does not wait for
    // the request.
    close(withHaptic(() => store.dispatch(saveProfile(values))));
  };
  // Returns a callback ref for one name. It is a new function in each render, so React may clear
  // and refill the entry. Read the entry when it is needed instead of keeping a copy.
  const register = (name: string) => (field: Field | null) => {
    fields.current[name] = field;
  };

  const label = picture ? texts.avatar.change() : texts.avatar.add();
  // With 'submit' the return key reports the event without a blur, so the keyboard stays up while
  // the focus moves from first name to last name to phone. The const assertion keeps the literal
  // type that the prop asks for.
  const shared = { autoCorrect: false, submitBehavior: 'submit' } as const;
  return (
    <StackSheet.Container>
      <StackSheet.Header
        title={t.editProfile.title()}
        BackIcon={StackSheet.Exit}
        onBackPress={() => close()}
        ExitIcon={isPicking ? Preparing : SaveText}
        exitLabel={t.common.save()}
        onExitPress={save}
      />
      <KeyboardAwareScrollView
        bottomOffset={20}
        showsVerticalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={$content}
        refreshControl={<ThemedRefreshControl onRefresh={() => void store.dispatch(getUserProfile())} />}
      >
        <View style={$head}>
          <Press feedback="shrink" activeScale={0.99} onPress={editPicture} label={texts.avatar.title()}>
            <Avatar
              size={112}
              url={picture}
              initials={getInitials(values.firstName, values.lastName)}
              textStyle={$initials}
            />
          </Press>
          <ProfilePicture title={label} onPress={editPicture} />
          <View style={$about}>
            <Text text={texts.avatar.title()} preset="Body mb" weight="semiBold" color={ink} />
            <Text text={texts.avatar.description()} preset="Text xs" color={quiet} align="center" />
          </View>
        </View>
        <Divider style={[$line, { backgroundColor: surface }]} />
        <TextInputField
          {...shared}
          ref={register('firstName')}
          title={texts.form.firstName()}
          value={values.firstName}
          onChangeText={(firstName) => form.change({ firstName })}
          error={errors.firstName}
          editable
          autoComplete="given-name"
          returnKeyType="next"
          onSubmitEditing={() => fields.current.lastName?.focus()}
        />
        <TextInputField
          {...shared}
          ref={register('lastName')}
          title={texts.form.lastName()}
          value={values.lastName}
          onChangeText={(lastName) => form.change({ lastName })}
          error={errors.lastName}
          editable
          autoComplete="family-name"
          returnKeyType="next"
          onSubmitEditing={() => fields.current.phone?.focus()}
        />
        <TextInputField
          title={texts.form.email()}
          description={texts.form.emailHelper()}
          value={form.email}
          error={errors.email}
          editable={false}
          style={{ color: adaptable(key, colors.lunar.dark500, colors.lightmode.text.disabled) }}
        />
        <TextInputField
          {...shared}
          ref={register('phone')}
          title={texts.form.phone()}
          variant={InputFieldVariants.PHONE}
          callingCode={phone.code}
          onCallingCodeChange={form.changeCallingCode}
          value={phone.text}
          onChangeText={form.typePhone}
          error={errors.phone}
          editable
          inputMode="tel"
          returnKeyType="done"
          onSubmitEditing={save}
        />
      </KeyboardAwareScrollView>
    </StackSheet.Container>
  );
}

/** Replaces "Save" until the chosen picture is ready. */
const Preparing = () => <Spinner />;

/**
 * The large space at the bottom lets the phone field scroll well above the edge.
 */
const $content: ViewStyle = { padding: 16, paddingTop: 24, paddingBottom: 80, gap: 8 };
const $head: ViewStyle = { alignItems: 'center', gap: 16 };
const $about: ViewStyle = { alignItems: 'center', gap: 4 };
const $initials: TextStyle = { fontSize: 38, lineHeight: 48, fontWeight: '500' };
const $line: ViewStyle = { height: 1, marginVertical: 16 };
