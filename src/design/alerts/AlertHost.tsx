/*
 * Follows the alert queue and draws its current request as a modal dialog, or nothing while the
 * queue has none. A button, the back key and a press beside the card all end in
 * `alertQueue.answer` with the request's id. The components keep no state of their own: the answer
 * changes the queue, and the subscription then renders the next request or removes the dialog.
 */
import { useEffect, useSyncExternalStore } from 'react';
import { Modal, ScrollView, type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';
import { alertQueue } from '@/platform/alert';
import type { AlertButton, AlertRequest } from '@/platform/alert.types';
import { addBackKeyListener } from '@/platform/backKey';
import { Press } from '../buttons/Press';
import { Text } from '../text/Text';
import { borders } from '../theme/borders';
import { colors } from '../theme/colors';
import { useColours } from '../theme/useColours';

/** Shows the alerts of the browser build, one at a time. On phones the system shows them. */
export function AlertHost() {
  // React compares the results of `getCurrent` by identity, so the queue must return the same
  // object until its current alert changes. A new object on each call would render without end.
  const request = useSyncExternalStore(alertQueue.subscribe, alertQueue.getCurrent);
  // With the id as key, each request mounts a new dialog, so the scroll position and entrance of
  // one alert do not carry over to the next.
  return request ? <AlertDialog key={request.id} request={request} /> : null;
}

/** Escape presses the button that cancels, or the only one. Otherwise it only closes alerts that are `cancelable`. */
function leave({ id, buttons, options }: AlertRequest) {
  // Keep (cancel) and Delete give Keep, and a single OK without a style gives OK. First and Second
  // give undefined, so the alert closes only if it is `cancelable`, and then with no button as its
  // answer.
  const cancel = buttons.find((button) => button.style === 'cancel') ?? (buttons.length === 1 ? buttons[0] : undefined);
  if (cancel || options.cancelable) alertQueue.answer(id, cancel);
}

function AlertDialog({ request }: { request: AlertRequest }) {
  const { card, hint, ink, softLine } = useColours();
  const { id, title, message, buttons, options } = request;

  // The modal's own `onRequestClose` reacts to the release of Escape. The press that has opened an alert would close it.
  useEffect(
    () =>
      addBackKeyListener(() => {
        leave(request);
        // The result is true even if `leave` has answered nothing, so it does not tell whether the
        // alert has closed.
        return true;
      }),
    [request],
  );

  // Two buttons share a row, each taking half of it. With one, or with three and more, they are
  // stacked at full width.
  const isPair = buttons.length === 2;
  const $fill = { backgroundColor: card };
  return (
    <Modal transparent animationType="fade">
      <View style={$screen}>
        {options.cancelable && <Press isHidden onPress={() => alertQueue.answer(id)} style={$behind} />}
        <View role="alertdialog" aria-modal aria-label={title} style={[$card, $fill]}>
          <ScrollView style={$texts} contentContainerStyle={$textsInner}>
            <Text role="heading" preset="Body" weight="semiBold" align="center" text={title} color={ink} />
            {message !== '' && (
              <Text preset="Text sm" weight="regular" align="center" text={message} color={hint} style={$message} />
            )}
          </ScrollView>
          <View style={isPair && $pair}>
            {buttons.map((button, index) => (
              <AlertChoice
                key={button.text}
                button={button}
                onPress={() => alertQueue.answer(id, button)}
                style={[{ borderColor: softLine }, isPair && $half, isPair && index > 0 && $second]}
              />
            ))}
          </View>
        </View>
      </View>
    </Modal>
  );
}

type ChoiceProps = { button: AlertButton; onPress: () => void; style: StyleProp<ViewStyle> };

function AlertChoice({ button, onPress, style }: ChoiceProps) {
  const { accent } = useColours();
  // Only the destructive style changes the colour. The cancel style shows in the lighter weight
  // alone.
  const color = button.style === 'destructive' ? colors.lunar.alert : accent;
  return (
    <Press feedback="dim" onPress={onPress} style={[$choice, style]}>
      <Text
        preset="Body"
        weight={button.style === 'cancel' ? 'regular' : 'semiBold'}
        align="center"
        text={button.text}
        color={color}
      />
    </Press>
  );
}

const $screen: ViewStyle = {
  flex: 1,
  alignItems: 'center',
  justifyContent: 'center',
  padding: 24,
  backgroundColor: colors.common.black60,
};
/**
 * Rendered before the card, so the card lies above it and only presses beside the card reach it.
 */
const $behind: ViewStyle = { position: 'absolute', top: 0, right: 0, bottom: 0, left: 0 };
const $card: ViewStyle = {
  width: '100%',
  maxWidth: 320,
  maxHeight: '90%',
  borderRadius: borders.xlg,
  overflow: 'hidden',
};
/**
 * A `ScrollView` grows by default. Without growth it is as tall as its text, and it still shrinks
 * once the card reaches its maximum height, so a long message scrolls while the buttons stay
 * visible.
 */
const $texts: ViewStyle = { flexGrow: 0 };
const $textsInner: ViewStyle = { paddingHorizontal: 20, paddingVertical: 22 };
const $message: TextStyle = { marginTop: 6 };
const $pair: ViewStyle = { flexDirection: 'row' };
/**
 * The top border separates the buttons from the text and, when they are stacked, from each other.
 */
const $choice: ViewStyle = {
  minHeight: 48,
  padding: 12,
  alignItems: 'center',
  justifyContent: 'center',
  borderTopWidth: 1,
};
const $half: ViewStyle = { flex: 1 };
const $second: ViewStyle = { borderLeftWidth: 1 };
