/*
 * Collects an e-mail address and, if wanted, a range of dates, then requests an export of the
 * conversation by e-mail. The form values live in one state object, and the problems are worked
 * out from it at each render. A press on the button checks them, claims the busy state and starts
 * send. On success the sheet is dismissed before the caller's onAfterExport runs; on failure it is
 * closed and a toast tells why.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';
import { useRef, useState } from 'react';
import { type TextStyle, View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useWorkspaceApiClient } from '@/core/api/query/ApiClientContext';
import { haptic } from '@/core/helpers/haptic';
import type { RouteParams } from '@/core/navigation/types';
import { AccentButton } from '@/design/buttons/AccentButton';
import { PreferenceToggle } from '@/design/shared/PreferenceToggle';
import { useBusy } from '@/design/shared/useBusy';
import { BottomSheet } from '@/design/sheet/BottomSheet';
import { BottomSheetDynamicInput } from '@/design/sheet/BottomSheetDynamicInput';
import type { SheetHandle } from '@/design/sheet/sheetContext';
import { Text } from '@/design/text/Text';
import { useColours } from '@/design/theme/useColours';
import { showFailure } from '@/design/toasts/showFailure';
import { useLocalization } from '@/i18n/useLocalization';
import { dismissKeyboard } from '@/platform/keyboard';
import { prepareLayoutAnimation } from '@/platform/layoutAnimation';
import { DateRange } from '../components/export/DateRange';
import { type ExportFormValues, getExportProblems, getStartRange } from '../logic/exportForm';
import { createConversationExport } from '../queries/conversationExport';

/** Exports a conversation, or a range of dates of it, to an e-mail address. */
export default function ConversationExportSheet() {
  const { params } = useRoute<RouteProp<RouteParams, 'ConversationExport'>>();
  const { conversationId = '', defaultEmail = '', onAfterExport } = params ?? {};
  const { t } = useLocalization();
  const { hint, ink } = useColours();
  const { bottom } = useSafeAreaInsets();
  const apiClient = useWorkspaceApiClient();
  const sheet = useRef<SheetHandle>(null);
  // A missing range stands for the whole conversation. There is no separate flag for the switch,
  // whose position is derived from the range.
  const [values, setValues] = useState<ExportFormValues>({ email: defaultEmail });
  // Becomes true at the first press and stays so. Until then the problems are computed but not
  // shown, so nobody sees an error while still typing the address.
  const [isTried, setIsTried] = useState(false);
  const { isBusy: isSending, begin } = useBusy();

  const texts = t.conversationExport;
  const { email, range } = values;
  const problems = getExportProblems(t, values);
  const shown = isTried ? problems : undefined;

  // Switching off discards the range, and switching on again begins with a fresh start range, not
  // with the dates picked before. The e-mail is repeated because setValues replaces the whole
  // object.
  const toggleRange = () => {
    prepareLayoutAnimation();
    setValues({ email, range: range ? undefined : getStartRange() });
  };

  async function send() {
    // Without a range both dates are sent as null. With one they are sent in UTC, so midnight at
    // UTC+2 becomes 22:00 of the day before.
    const body = {
      email,
      method: 'EMAIL',
      from: range?.from.toISOString() ?? null,
      to: range?.to.toISOString() ?? null,
    } as const;
    try {
      await createConversationExport(apiClient, body, conversationId);
      // Awaited, so that onAfterExport does not run while the sheet is still being dismissed.
      await sheet.current?.dismiss();
      onAfterExport?.();
    } catch (failure) {
      // Not awaited, unlike the dismissal above: the toast is shown without waiting for the sheet.
      sheet.current?.close();
      showFailure(texts.title(), failure);
    }
  }
  // The order matters. isTried is set first, so that a refused press reveals the errors. The check
  // comes before begin, so that invalid input does not make the form busy. If begin refuses, an
  // export is already on its way and a second one is not sent. send handles its own failures, so
  // its promise can be dropped.
  const press = () => {
    setIsTried(true);
    if (problems.email || problems.range) return haptic.error();
    if (!begin()) return;
    haptic.medium();
    dismissKeyboard();
    void send();
  };

  // The bottom padding is the larger of the safe area and 24: an inset of 34 gives 34, an inset of
  // 0 gives 24. The address is trimmed with every change, so a space added by autocompletion does
  // not reach the check or the request.
  return (
    <BottomSheet ref={sheet} label={texts.title()}>
      <BottomSheet.Container style={$container}>
        <View style={[$content, { paddingBottom: Math.max(bottom, 24) }]}>
          <Text role="heading" preset="Display xxs" numberOfLines={1} text={texts.title()} color={ink} />
          <Text
            preset="Text sm"
            weight="regular"
            numberOfLines={2}
            text={texts.subtitle()}
            color={hint}
            style={$subtitle}
          />
          <View style={isSending && $inert}>
            <BottomSheetDynamicInput
              title={texts.form.email.title()}
              placeholder={texts.form.email.placeholder()}
              value={email}
              onChangeText={(typed) => setValues({ email: typed.trim(), range })}
              editable={!isSending}
              inputMode="email"
              autoCapitalize="none"
              autoComplete="email"
              error={shown?.email}
            />
            <PreferenceToggle
              title={texts.form.enableCustomDateRange.title()}
              description={texts.form.enableCustomDateRange.subtitle()}
              value={Boolean(range)}
              onChange={toggleRange}
              style={$switch}
              descriptionStyle={$hint}
            />
            {range && (
              <DateRange
                range={range}
                error={shown?.range}
                onChange={(changed) => setValues({ email, range: changed })}
              />
            )}
          </View>
          <AccentButton label={texts.export()} isLoading={isSending} onPressed={press} style={$button} />
        </View>
      </BottomSheet.Container>
    </BottomSheet>
  );
}

const $container: ViewStyle = { height: 'auto' };
const $content: ViewStyle = { paddingTop: 24, paddingHorizontal: 16 };
const $subtitle: TextStyle = { marginTop: 8, marginBottom: 20 };
/**
 * The content around the toggle already has 16 at its sides, so the toggle adds nothing of its
 * own.
 */
const $switch: ViewStyle = { marginTop: 8, paddingHorizontal: 0 };
const $hint: TextStyle = { marginTop: 4 };
const $button: ViewStyle = { marginTop: 24 };
/**
 * Stops touches on the fields and on the date range while sending. The input is made non-editable
 * as well, since a field that already has the focus could still receive typing.
 */
const $inert: ViewStyle = { pointerEvents: 'none' };
