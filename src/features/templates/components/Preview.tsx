/*
 * Lays out a template as an editable message: header, body and footer in a box, then the error,
 * the buttons and the fields for the ends of web addresses. It keeps no state of its own: values
 * come from `form`, and each change goes out through `control`, which returns a new form by way of
 * the parent. Text fields register under the same keys that `getFieldOrder` lists, which is how
 * Return finds the next one. That order has to match the layout here.
 */
import { StyleSheet, View, type ViewStyle } from 'react-native';
import { haptic } from '@/core/helpers/haptic';
import { openBottomSheet } from '@/core/navigation/navigationService';
import { Press } from '@/design/buttons/Press';
import { TextInputField } from '@/design/inputs/TextInputField';
import { Inert } from '@/design/shared/Inert';
import { Text } from '@/design/text/Text';
import { colors } from '@/design/theme/colors';
import { useColours } from '@/design/theme/useColours';
import { Action } from '@/features/timeline/components/template/Action';
import { Container } from '@/features/timeline/components/template/Container';
import { useLocalization } from '@/i18n/useLocalization';
import type { MessageTemplate } from '@/model/template';
import { dismissKeyboard } from '@/platform/keyboard';
import { getMediaTemplateQuickActions } from '../actions/headerFiles';
import type { TemplateFormControl } from '../hooks/useTemplateForm';
import {
  getDynamicButtons,
  getFieldOrder,
  getMediaKind,
  HEADER_PREFIX,
  hasMediaHeader,
  type TemplateForm,
} from '../logic/templateForm';
import { Media } from './Media';
import { TemplateDocument } from './TemplateDocument';
import { VariableInput } from './VariableInput';

type Props = { template: MessageTemplate; form: TemplateForm; control: TemplateFormControl };

/** Shows the message as the customer will get it, with text fields for the variables. */
export function Preview({ template, form, control }: Props) {
  const { hint: secondary } = useColours();
  const { t } = useLocalization();
  const { title, errors, media } = t.conversation.composeTemplate.compose;
  const { missing } = control;
  const { header, body, footer, buttons = [] } = template;
  const order = getFieldOrder(template);
  // `missing` is undefined until the first attempt to send, so an untouched form shows no error.
  // Empty suffixes are left out, since their fields below show an error themselves.
  const hasError = !!missing && (missing.media || missing.variables.length > 0);

  // `name` has to be the full key used in `form.variables`, including the prefix for a header
  // variable. A header and a body variable could otherwise have the same position and title, and
  // so share one value.
  const renderField = (name: string, placeholder: string) => {
    // With the order `header_0_1_Name`, `0_1_Order`, `b1`, Return in `0_1_Order` goes on to the
    // suffix field `b1`. After the last key `next` is undefined: the key then reads 'done' and
    // `focus` does nothing.
    const next = order[order.indexOf(name) + 1];
    return (
      <VariableInput
        ref={control.register(name)}
        title={placeholder}
        value={form.variables[name] ?? ''}
        onChange={(value) => control.setVariable(name, value)}
        hasNext={!!next}
        onSubmit={() => control.focus(next)}
        isMissing={!!missing?.variables.includes(name)}
      />
    );
  };
  const chooseFile = () => {
    // The button is rendered only with a header, but the type checker does not carry that
    // condition into this function.
    if (!header) return;
    haptic.medium();
    dismissKeyboard();
    // The file can arrive long after the press. `setMedia` therefore ignores it once the screen
    // has closed, and otherwise merges it into the latest values, so text typed meanwhile is kept.
    openBottomSheet('QuickActions', {
      vertical: getMediaTemplateQuickActions({
        type: header.type,
        current: form.media,
        onSelect: control.setMedia,
        waitFor: control.waitFor,
      }),
    });
  };

  // One error text covers the whole box, and a missing file takes precedence over empty variables:
  // with both, the text about variables appears only after a file is chosen. A dynamic button
  // appears twice, as a button of the message and as a field for the end of its address.
  return (
    <>
      <Text preset="Text sm" weight="semiBold" text={title()} color={secondary} style={$label} />
      <Container style={[$box, hasError && $wrong]}>
        {header && hasMediaHeader(template) && (
          <View>
            <Inert>
              <Media type={header.type} file={form.media} isMissing={!!missing?.media} />
            </Inert>
            {/* Above the file, not around it: a button must not contain the file's own one. */}
            <Press onPress={chooseFile} label={media[getMediaKind(header.type)]()} style={StyleSheet.absoluteFill} />
          </View>
        )}
        {header?.type === 'TEXT' && (
          <TemplateDocument
            document={header.headerDocument}
            weight="semiBold"
            renderField={(name, placeholder) => renderField(HEADER_PREFIX + name, placeholder)}
          />
        )}
        <TemplateDocument document={body} renderField={renderField} />
        {!!footer && <Text preset="Text xs" weight="medium" text={footer} color={secondary} />}
      </Container>
      {hasError && (
        <View role="alert">
          <Text
            preset="Text sm"
            text={missing.media ? errors.notSelectedMediaFile() : errors.notFilledVariables()}
            color={colors.lunar.alert}
            style={$error}
          />
        </View>
      )}
      <View style={$buttons}>
        {buttons.map(({ id, text, type }) => (
          <Action key={id} title={text} type={type} />
        ))}
      </View>
      <View style={$suffixes}>
        {getDynamicButtons(template).map(({ id, text, url, exampleUrlSuffix }) => (
          <TextInputField
            key={id}
            ref={control.register(id)}
            title={text}
            description={url ?? ''}
            placeholder={exampleUrlSuffix ?? ''}
            value={form.suffixes[id] ?? ''}
            onChangeText={(value) => control.setSuffix(id, value)}
            error={missing?.suffixes.includes(id) ? errors.notFilledVariables() : undefined}
            autoCapitalize="none"
            autoCorrect={false}
            returnKeyType="done"
            editable
          />
        ))}
      </View>
    </>
  );
}

const $label = { marginBottom: 8 };
const $box: ViewStyle = { padding: 12, gap: 12 };
/**
 * Comes after `$box` in the style array, where later entries win. Without an error the entry is
 * `false`, which React Native skips.
 */
const $wrong: ViewStyle = { borderColor: colors.lunar.alert };
const $error = { marginTop: 4 };
const $buttons: ViewStyle = { marginTop: 8, gap: 8 };
const $suffixes: ViewStyle = { marginTop: 32, gap: 16 };
