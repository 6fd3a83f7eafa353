/*
 * Lists the handles of one contact as a radio group under the contact's name. The name and the
 * handle texts go through Highlighted with the same query, so a match is marked in either. No
 * selection is kept here: getCheckbox supplies the state of a handle's row, and a press gives the
 * whole handle back through onPress.
 */
import { View, type ViewStyle } from 'react-native';
import type { CheckboxProps } from '@/design/shared/Checkbox';
import { Divider } from '@/design/stackSheet/Divider';
import { Text } from '@/design/text/Text';
import { deepMemo } from '@/design/theme/deepMemo';
import { useColours } from '@/design/theme/useColours';
import { useLocalization } from '@/i18n/useLocalization';
import type { ContactHandleSearchResult } from '@/model/contact';
import { Highlighted } from './Highlighted';
import { OptionRow } from './OptionRow';

type FoundHandle = ContactHandleSearchResult['handles'][number];
type Props = {
  title: string;
  handles: FoundHandle[];
  variant?: 'default' | 'with-divider';
  query: string;
  onPress: (handle: FoundHandle) => void;
  /**
   * Called for each handle on each render. Undefined gives a row without a checkbox, which
   * OptionRow reports as not checked.
   */
  getCheckbox: (handle: FoundHandle) => CheckboxProps | undefined;
};

/** A contact and its phone numbers and e-mail addresses. */
export const Handles = deepMemo(function Handles({ title, handles, variant, query, onPress, getCheckbox }: Props) {
  const { hint, ink: color } = useColours();
  const { t } = useLocalization();
  // With || an empty title falls back to the anonymous text too, so the heading and the label of
  // the group are not left blank by it.
  const name = title || t.common.anonymous();
  return (
    <View role="radiogroup" aria-label={name} style={$group}>
      {variant === 'with-divider' && <Divider style={$divider} />}
      <Highlighted preset="Body" weight="semiBold" color={color} text={name} query={query} />
      {handles.length === 0 && (
        <Text
          preset="Text sm"
          weight="regular"
          color={hint}
          text={t.startConversation.createConversation.handles.empty()}
        />
      )}
      {handles.map((handle) => (
        <OptionRow
          key={handle.id}
          type={handle.type}
          variant={handle.existingConversation ? 'existing' : 'default'}
          checkbox={getCheckbox(handle)}
          onPress={() => onPress(handle)}
        >
          <Highlighted color={color} text={handle.displayName ?? ''} query={query} />
        </OptionRow>
      ))}
    </View>
  );
});

const $group: ViewStyle = { paddingHorizontal: 16 };
const $divider: ViewStyle = { height: 1, marginVertical: 12 };
