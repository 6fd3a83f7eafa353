/*
 * Puts the text from the route's parameters under a sheet header, inside a scroll view. How the
 * text becomes selectable depends on the platform and is left to `SelectableText`. The exit button
 * leaves the route, and nothing is returned to the opener.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';
import { ScrollView, type TextStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { RouteParams } from '@/core/navigation/types';
import { useLocalization } from '@/i18n/useLocalization';
import { useLeaveRoute } from '../shared/useLeaveRoute';
import { StackSheet } from '../stackSheet/StackSheet';
import { $presets } from '../text/presets';
import { typography } from '../theme/typography';
import { useColours } from '../theme/useColours';
import { SelectableText } from './SelectableText';

/** Shows a message's text, so that parts of it can be copied. */
export default function SelectText() {
  // Both fallbacks are needed: the route may have been opened without parameters, or with
  // parameters that lack a text. Either way an empty text is shown.
  const { text = '' } = useRoute<RouteProp<RouteParams, 'SelectText'>>().params ?? {};
  const { t } = useLocalization();
  const { bottom } = useSafeAreaInsets();
  const leave = useLeaveRoute();
  // Passed on twice, in the style for the letters and as `color`, which the iOS variant uses to
  // tint the selection.
  const color = useColours().ink;
  return (
    <StackSheet.Container>
      <StackSheet.Header
        title={t.conversation.timeline.messageQuickActions.selectText()}
        BackIcon={StackSheet.Exit}
        onBackPress={leave}
      />
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={{ paddingBottom: bottom }}>
        <SelectableText text={text} style={[$text, { color }]} color={color} />
      </ScrollView>
    </StackSheet.Container>
  );
}

/**
 * The padding belongs to the text and not to the scroll view, whose content only gets the bottom
 * inset.
 */
const $text: TextStyle = {
  ...$presets['Body mb'],
  fontWeight: typography.weights.regular,
  letterSpacing: 0.2,
  paddingHorizontal: 16,
  paddingTop: 16,
};
