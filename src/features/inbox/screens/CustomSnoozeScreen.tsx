/*
 * Offers three ways to set a snooze time and hands the resulting date to the caller's onSnooze.
 * One values object serves all three forms, and its type tells which option is chosen and so which
 * form is unfolded beneath it. The forms report partial changes that are merged into the object.
 * Save checks the values, converts them to a date and closes the screen only if there is one.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';
import { Fragment, useState } from 'react';
import { ScrollView, View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { haptic } from '@/core/helpers/haptic';
import { withHaptic } from '@/core/helpers/withHaptic';
import type { RouteParams } from '@/core/navigation/types';
import { useCloseOnce } from '@/design/shared/useCloseOnce';
import { Divider } from '@/design/stackSheet/Divider';
import { StackSheet } from '@/design/stackSheet/StackSheet';
import { useLocalization } from '@/i18n/useLocalization';
import { prepareLayoutAnimation } from '@/platform/layoutAnimation';
import { CustomSnoozeOption } from '../components/snooze/CustomSnoozeOption';
import { SnoozeForms } from '../components/snooze/SnoozeForms';
import { type CustomSnoozeFormValues, getProblem, getStartValues, toSnoozeDate } from '../logic/customSnoozeForm';

/** The form for a custom snooze time. */
export default function CustomSnoozeScreen() {
  const { initialValue, onSnooze } = useRoute<RouteProp<RouteParams, 'CustomSnooze'>>().params ?? {};
  const { t } = useLocalization();
  const { bottom } = useSafeAreaInsets();
  const close = useCloseOnce();
  // The start values are computed once, when the screen mounts. A later change of initialValue has
  // no effect on the form.
  const [values, setValues] = useState(() => getStartValues(initialValue));
  const [isTried, setIsTried] = useState(false);

  const { dateTime, timeDuration, weekdays } = t.customSnooze.options;
  // The type is what the values store and what picks the form. The texts of an option also hold
  // its error messages, looked up by the problem.
  const options = [
    { type: 'CUSTOM', variant: 'date-time', texts: dateTime },
    { type: 'TIME_DURATION', variant: 'time-duration', texts: timeDuration },
    { type: 'DAY_OF_WEEK', variant: 'weekdays', texts: weekdays },
  ] as const;
  // Merges into the current values, so what was entered under one option is still there after a
  // switch to another and back.
  const change = (changes: Partial<CustomSnoozeFormValues>) => setValues((current) => ({ ...current, ...changes }));
  const choose = (type: CustomSnoozeFormValues['type']) => {
    prepareLayoutAnimation();
    change({ type });
  };
  // Stays hidden until the first attempt to save. From then on it follows the values, so the
  // message goes away as soon as the input is valid.
  const problem = isTried ? getProblem(values) : undefined;

  // Two things stop a save: a problem in the values, or a conversion that yields no date. Either
  // way the screen stays open with an error haptic, and isTried makes a problem visible.
  const save = () => {
    setIsTried(true);
    const date = getProblem(values) ? undefined : toSnoozeDate(values);
    if (!date) return haptic.error();
    close(withHaptic(() => onSnooze?.(date)));
  };
  // The padding leaves room for the floating button: an inset of 34 gives 114, and an inset of 0
  // counts as 20 and gives 100.
  return (
    <StackSheet.Container>
      <StackSheet.Header title={t.customSnooze.title()} BackIcon={StackSheet.Exit} onBackPress={() => close()} />
      <ScrollView
        keyboardDismissMode="on-drag"
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={[$content, { paddingBottom: (bottom || 20) + 80 }]}
      >
        <View role="radiogroup">
          {options.map(({ type, variant, texts }) => {
            // Each type has its own form component, but they all take the same props, so the
            // markup below needs no case for each type.
            const Form = SnoozeForms[type];
            const isChosen = type === values.type;
            return (
              <Fragment key={type}>
                <CustomSnoozeOption
                  variant={variant}
                  label={texts.label()}
                  sublabel={texts.sublabel()}
                  checked={isChosen}
                  onPress={() => choose(type)}
                />
                {isChosen && (
                  <View style={$form}>
                    <Form values={values} error={problem && texts.form.errors[problem]()} onChange={change} />
                  </View>
                )}
                <Divider />
              </Fragment>
            );
          })}
        </View>
      </ScrollView>
      <StackSheet.FloatingSave variant="gradient" title={t.customSnooze.save()} onPress={save} />
    </StackSheet.Container>
  );
}

const $content: ViewStyle = { paddingTop: 8, paddingHorizontal: 16 };
const $form: ViewStyle = { paddingTop: 4, paddingBottom: 8 };
