/*
 * Shows a template with its fields and hands the filled form to the action that fits its type.
 * useTemplateForm owns the values; the preview edits them through its control, and
 * useTemplateDraft receives the current form together with the conversation and template it
 * belongs to. On a press the form is submitted first, then the screens close, and only then is the
 * text inserted or the message sent.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';
import { useWindowDimensions, type ViewStyle } from 'react-native';
import { haptic } from '@/core/helpers/haptic';
import type { RouteParams } from '@/core/navigation/types';
import { useBusy } from '@/design/shared/useBusy';
import { useLeaveRoute } from '@/design/shared/useLeaveRoute';
import { StackSheet } from '@/design/stackSheet/StackSheet';
import { useLocalization } from '@/i18n/useLocalization';
import { TemplateTypes } from '@/model/template';
import { KeyboardAwareScrollView } from '@/platform/KeyboardAvoidance';
import { dismissKeyboard } from '@/platform/keyboard';
import { closeTemplateScreens } from '../actions/closeTemplateScreens';
import { insertTemplate } from '../actions/insertTemplate';
import { sendTemplate } from '../actions/sendTemplate';
import { Loader } from '../components/Loader';
import { Preview } from '../components/Preview';
import { useTemplateDraft } from '../hooks/useTemplateDraft';
import { useTemplateForm } from '../hooks/useTemplateForm';

type Params = RouteParams['ComposeTemplate'];

/** Fills in a template. A WhatsApp template is then sent; the text of any other one is inserted into the composer. */
export default function ComposeTemplateScreen() {
  const { params } = useRoute<RouteProp<RouteParams, 'ComposeTemplate'>>();
  // The alert about an unsent template can show it in this screen while another one is being filled in.
  return <ComposeTemplate key={`${params.conversationId} ${params.template.id}`} {...params} />;
}

/**
 * Kept apart from the screen so that the key above can remount it: another conversation or
 * template gets fresh hook state instead of the values of the one before.
 */
function ComposeTemplate(params: Params) {
  const { conversationId, template } = params;
  const { t } = useLocalization();
  const leave = useLeaveRoute();
  const { height } = useWindowDimensions();
  const { preview, compose } = t.conversation.composeTemplate;
  // The form is missing at first. Until it is there, a loader takes the place of the preview and
  // there is no button to press.
  const control = useTemplateForm(params);
  useTemplateDraft(conversationId, template, control.form);
  const { begin } = useBusy();
  const isText = template.type === TemplateTypes.CUSTOM;

  // The order of the two checks matters: a press without a valid form returns before begin is
  // called, so it does not use up the one press that is let through.
  const press = () => {
    haptic.medium();
    const form = control.submit();
    // The button can still be pressed while the screen closes.
    if (!form || !begin()) return;
    // From here on the screen is no longer needed, as the action works with the form that submit
    // returned.
    dismissKeyboard();
    closeTemplateScreens();
    // Sending is not awaited, so the screens are closed whether or not it succeeds later.
    if (isText) insertTemplate(conversationId, template, form);
    else void sendTemplate(conversationId, template, form);
  };
  return (
    <StackSheet.Container>
      <StackSheet.Header
        title={template.title}
        titleProps={{ numberOfLines: 1 }}
        BackIcon={StackSheet.Back}
        onBackPress={leave}
        ExitIcon={StackSheet.Exit}
        onExitPress={closeTemplateScreens}
      />
      <KeyboardAwareScrollView
        bottomOffset={20}
        keyboardDismissMode="on-drag"
        keyboardShouldPersistTaps="handled"
        showsVerticalScrollIndicator={false}
        contentContainerStyle={[$content, { paddingBottom: height * 0.2 }]}
      >
        {control.form ? <Preview template={template} form={control.form} control={control} /> : <Loader />}
      </KeyboardAwareScrollView>
      {control.form && (
        <StackSheet.FloatingSave
          variant="gradient"
          title={isText ? preview.select() : compose.send()}
          isLoading={control.isPicking}
          onPress={press}
          buttonStyle={$button}
        />
      )}
    </StackSheet.Container>
  );
}

/** Keeps the message narrow on a wide screen, as the customer sees it. */
const MAX_WIDTH = 568;
/**
 * The width includes the padding of 16 on both sides: 568 + 32 = 600 outside leaves 568 for the
 * message, the same limit as the button's.
 */
const $content: ViewStyle = { width: '100%', maxWidth: MAX_WIDTH + 32, alignSelf: 'center', padding: 16 };
const $button: ViewStyle = { width: '100%', maxWidth: MAX_WIDTH, alignSelf: 'center' };
