import { View, type ViewStyle } from 'react-native';
import { withHaptic } from '@/core/helpers/withHaptic';
import { openBottomSheet } from '@/core/navigation/navigationService';
import { useAppSelector } from '@/core/store/store';
import { Press } from '@/design/buttons/Press';
import { Icon } from '@/design/icons/Icon';
import { Category } from '@/design/inputs/Category';
import { useFieldColors } from '@/design/inputs/FieldParts';
import { Text } from '@/design/text/Text';
import { text as styles } from '@/design/text/textStyles';
import { adaptable } from '@/design/theme/adaptable';
import { borders } from '@/design/theme/borders';
import { colors } from '@/design/theme/colors';
import { useColours } from '@/design/theme/useColours';
import { useTheme } from '@/design/theme/useTheme';
import { useLocalization } from '@/i18n/useLocalization';
import { getAttributeWithHandles } from '../../logic/attributeRows';
import { getAttributeValue } from '../../logic/attributeValues';
import { getAttributeTranslationById } from '../../logic/builtInAttributes';
import { getContactById, getPinnedAttributes } from '../../state/selectors';

/** The attributes that the workspace has pinned to the profile. A press opens the form to edit them. */
export function PinnedAttributes({ id, conversationId }: { id: string; conversationId: string }) {
  const { key } = useTheme();
  const { accent } = useColours();
  const { t } = useLocalization();
  const { $ink, placeholderColor } = useFieldColors();
  const contact = useAppSelector((state) => getContactById(state, id));
  const attributes = useAppSelector(getPinnedAttributes);
  if (attributes.length === 0) return null;

  // Before the values have loaded, a dash would say that the contact has none.
  const nothing = contact?.attributes ? '–' : ' ';
  const edit = withHaptic(() => openBottomSheet('EditContactProfile', { contactId: id, conversationId }));
  return (
    <View>
      <View style={$title}>
        <Icon name="pin" size={14} color={accent} />
        <Category title={t.contactProfile.pinned.title()} />
      </View>
      {/* Without a label: screen readers would read it instead of the values. */}
      <Press feedback="dim" onPress={edit}>
        <View style={[$frame, { borderColor: adaptable(key, colors.lunar.dark230, colors.greyscale.grey870) }]}>
          {getAttributeWithHandles(attributes, contact).map((row) => {
            const value = getAttributeValue(row, contact, t);
            return (
              // Several phone numbers share one attribute, so its id is not unique.
              <View key={row.handleId ?? row.id}>
                <Category title={row.name || getAttributeTranslationById(row.id)} />
                {/* A plain text shows a long value whole; a text field would cut it off. */}
                <Text text={value || nothing} style={[styles.input, value ? $ink : { color: placeholderColor }]} />
              </View>
            );
          })}
        </View>
      </Press>
    </View>
  );
}

const $title: ViewStyle = { flexDirection: 'row', alignItems: 'center', gap: 5 };
const $frame: ViewStyle = { marginTop: 6, padding: 12, gap: 12, borderWidth: 1, borderRadius: borders.md };
