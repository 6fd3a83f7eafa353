/*
 * Lets the user add and remove the files of a bug report. An empty list shows one upload button;
 * otherwise a dashed tile for adding stands before the strip of previews. The list belongs to the
 * parent, which receives each change as a function of the current list. This matters because the
 * picker may stay open while files are removed.
 */
import { View, type ViewStyle } from 'react-native';
import { haptic } from '@/core/helpers/haptic';
import { Press } from '@/design/buttons/Press';
import { Icon } from '@/design/icons/Icon';
import { adaptable } from '@/design/theme/adaptable';
import { borders } from '@/design/theme/borders';
import { colors } from '@/design/theme/colors';
import { useColours } from '@/design/theme/useColours';
import { useTheme } from '@/design/theme/useTheme';
import { selectImages } from '@/features/media/actions/selectImages';
import { AttachmentStrip } from '@/features/media/components/AttachmentStrip';
import type { usePicking } from '@/features/media/hooks/usePicking';
import { useLocalization } from '@/i18n/useLocalization';
import type { LocalAttachment } from '@/model/files';
import { OutlinedButton } from './OutlinedButton';

type Props = {
  attachments: LocalAttachment[];
  /**
   * The parent has to apply the function to its newest list, as a React state setter does.
   * Applying it to the list of an earlier render would bring back removed files.
   */
  onChange: (update: (current: LocalAttachment[]) => LocalAttachment[]) => void;
  /** Gets the opened picker, for which sending has to wait. */
  waitFor: ReturnType<typeof usePicking>['waitFor'];
};

/** The pictures and videos of a bug report. */
export function BugReportAttachments({ attachments, onChange, waitFor }: Props) {
  const { key } = useTheme();
  const { hint } = useColours();
  const label = useLocalization().t.bugReport.attachment();
  const add = async () => {
    haptic.medium();
    // `attachments` is the list at the moment of the press, and it does not follow removals made
    // while the picker is open.
    const all = await waitFor(selectImages(attachments));
    // The result begins with the files that were passed in, so only the part after them is new.
    // Opened with [old, other], the picker gives [old, other, new], and `slice(2)` leaves [new].
    // If "old" was removed meanwhile, the list becomes [other, new]. Without a result the list
    // stays as it is.
    if (all) onChange((current) => [...current, ...all.slice(attachments.length)]);
  };
  if (attachments.length === 0)
    return <OutlinedButton icon="upload" title={label} onPress={add} style={{ alignSelf: 'flex-start' }} />;

  const borderColor = adaptable(key, colors.lunar.dark420, colors.greyscale.grey780);
  return (
    <View style={$row}>
      <Press feedback="dim" label={label} onPress={add} style={[$tile, $add, { borderColor }]}>
        <Icon name="plus" size={22} color={hint} />
      </Press>
      <AttachmentStrip attachments={attachments} onChange={onChange} style={$tile} containerStyle={$previews} />
    </View>
  );
}

const $row: ViewStyle = { flexDirection: 'row', alignItems: 'center', gap: 12 };
/**
 * Used for the add tile and for the previews, so that both keep the same size in the row.
 */
const $tile: ViewStyle = { width: 64, height: 64 };
const $add: ViewStyle = {
  alignItems: 'center',
  justifyContent: 'center',
  borderWidth: 1,
  borderStyle: 'dashed',
  borderRadius: borders.md,
};
/** Room for the remove buttons, which stand out from the corners. */
const $previews: ViewStyle = { paddingHorizontal: 0, paddingVertical: 6 };
