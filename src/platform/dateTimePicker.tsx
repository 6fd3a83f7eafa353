/*
 * Asks for a date, a time or both with the phone's own picker, and reports the outcome through
 * `onConfirm` or `onCancel`. On Android, mounting opens one system dialog, or two in a row, and
 * nothing is rendered. On iOS, a modal with a spinner holds the choice in state until a button is
 * pressed. Both pass the date through `clampDate` before confirming it.
 */
import SystemPicker, { DateTimePickerAndroid } from '@react-native-community/datetimepicker';
import { useEffect, useState } from 'react';
import { Modal, Platform, Pressable, StyleSheet, Text, View } from 'react-native';
import { clampDate } from './clampDate';
import type { DateTimePickerProps } from './dateTimePicker.types';

/** Shows one of Android's dialogs, which ask either for the date or for the time. */
function askAndroid(mode: 'date' | 'time', value: Date, props: DateTimePickerProps): Promise<Date | undefined> {
  return new Promise((resolve) => {
    DateTimePickerAndroid.open({
      mode,
      value,
      is24Hour: true,
      ...(mode === 'date' && { minimumDate: props.minimumDate, maximumDate: props.maximumDate }),
      positiveButton: { label: props.confirmText },
      negativeButton: { label: props.cancelText },
      onValueChange: (_event, date) => resolve(date),
      onDismiss: () => resolve(undefined),
      // An error ends like a dismissal, so the picker reports a cancelled choice instead of
      // waiting forever.
      onError: () => resolve(undefined),
    });
  });
}

/**
 * For "datetime", the answer of the date dialog is the starting value of the time dialog.
 * Dismissing either one gives undefined, so a day without a time is never confirmed.
 */
async function pickOnAndroid(props: DateTimePickerProps): Promise<Date | undefined> {
  if (props.mode !== 'datetime') return askAndroid(props.mode, props.value, props);
  const day = await askAndroid('date', props.value, props);
  return day && askAndroid('time', day, props);
}

function AndroidPicker(props: DateTimePickerProps) {
  // Android's dialogs read their settings only when they open, so later props are ignored.
  const [first] = useState(props);
  useEffect(() => {
    let isShown = true;
    void pickOnAndroid(first).then((date) => {
      if (!isShown) return;
      // The time dialog gets no limits. With a minimum of 5 May 10:00, the user can pick 5 May and
      // then 09:00, which is left to `clampDate`.
      if (date) first.onConfirm(clampDate(date, first));
      else first.onCancel();
    });
    return () => {
      // Set this before dismissing: an answer that arrives after unmounting must call neither
      // callback.
      isShown = false;
      // With the mode "datetime" either dialog can be open.
      DateTimePickerAndroid.dismiss('date');
      DateTimePickerAndroid.dismiss('time');
    };
  }, [first]);
  return null;
}

function IosPicker(props: DateTimePickerProps) {
  const { mode, value, minimumDate, maximumDate, theme, confirmText, cancelText, onConfirm, onCancel } = props;
  // Starts at `value` and then follows only the spinner. A later change of the prop does not move
  // it.
  const [chosen, setChosen] = useState(value);
  const isDark = theme === 'dark';
  return (
    <Modal transparent animationType="fade" onRequestClose={onCancel}>
      <Pressable accessible={false} style={styles.backdrop} onPress={onCancel} />
      <View style={[styles.panel, isDark && styles.darkPanel]}>
        <View style={styles.buttons}>
          <Text role="button" style={styles.button} onPress={onCancel}>
            {cancelText}
          </Text>
          <Text
            role="button"
            style={[styles.button, styles.confirm]}
            onPress={() => onConfirm(clampDate(chosen, props))}
          >
            {confirmText}
          </Text>
        </View>
        <SystemPicker
          mode={mode}
          display="spinner"
          value={chosen}
          minimumDate={minimumDate}
          maximumDate={maximumDate}
          themeVariant={theme}
          onValueChange={(_event, date) => setChosen(date)}
        />
      </View>
    </Modal>
  );
}

export const DateTimePicker = Platform.OS === 'ios' ? IosPicker : AndroidPicker;

const styles = StyleSheet.create({
  backdrop: { flex: 1, backgroundColor: '#00000066' },
  panel: { paddingBottom: 34, backgroundColor: '#FFFFFF' },
  darkPanel: { backgroundColor: '#1C1F26' },
  buttons: { flexDirection: 'row', justifyContent: 'space-between' },
  button: { padding: 16, fontSize: 17, color: '#00A2EF' },
  confirm: { fontWeight: '600' },
});
