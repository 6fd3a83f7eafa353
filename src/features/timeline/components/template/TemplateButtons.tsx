/*
 * Turns the buttons or list sections of a message into a column of rows on the timeline.
 * `getTruncatedButtons` splits the buttons into those to show and, if there are too many, a
 * section for the sheet. A shown button becomes a phone call, a link or a plain face, depending on
 * its type and address.
 */
import { View, type ViewStyle } from 'react-native';
import { callNumber } from '@/core/helpers/callNumber';
import { openInAppBrowser } from '@/core/helpers/openInAppBrowser';
import { withHaptic } from '@/core/helpers/withHaptic';
import { openBottomSheet } from '@/core/navigation/navigationService';
import { Press } from '@/design/buttons/Press';
import { deepMemo } from '@/design/theme/deepMemo';
import { useLocalization } from '@/i18n/useLocalization';
import { Modal } from '@/model/modal';
import type { TemplateButton } from '@/model/template';
import { getTruncatedButtons, type ListMessageSection } from '../../logic/getTruncatedButtons';
import { isWebAddress } from '../../logic/isWebAddress';
import { Action } from './Action';

type Props = { buttons?: TemplateButton[] | null; sections?: ListMessageSection[] | null; title?: string };

/** The buttons below a message, or a single one that opens the list of all. */
export const TemplateButtons = deepMemo(function TemplateButtons({ buttons, sections, title = '' }: Props) {
  const { t } = useLocalization();
  // An empty array counts as nothing, like null. After this line, a message without buttons has at
  // least one section for the list row below.
  if (!buttons?.length && !sections?.length) return null;
  // A, B and C are all shown. With a fourth button, only A and B remain and `section` describes
  // the row for the whole list.
  const { buttons: shown, section } = getTruncatedButtons(t, buttons ?? []);
  return (
    <View style={$column}>
      {shown.map((button, index) => (
        <Button key={button.id ?? index} button={button} />
      ))}
      {shown.length === 0 && <ListRow title={title} sheetTitle={title} sections={sections ?? []} />}
      {section && <ListRow title={section.title} sheetTitle={section.bottomSheetTitle} sections={section.sections} />}
    </View>
  );
});

function Button({ button: { type, text, url, phoneNumber } }: { button: TemplateButton }) {
  const { t } = useLocalization();
  const face = <Action title={text ?? ''} type={type} preset="timeline" />;
  if (type === 'PHONE_NUMBER')
    return (
      <Press label={text} onPress={withHaptic(() => callNumber(phoneNumber ?? '', t))}>
        {face}
      </Press>
    );
  // Only the customer can press a quick reply. Other addresses than those of web pages are not safe to open.
  if (type === 'QUICK_REPLY' || !isWebAddress(url)) return face;
  // Reached only with an address that `isWebAddress` accepts, whatever the remaining type is.
  return (
    <Press role="link" label={text} onPress={withHaptic(() => openInAppBrowser(url))}>
      {face}
    </Press>
  );
}

/**
 * The row and its sheet can have different titles: a shortened set uses `bottomSheetTitle` for the
 * sheet, while a list message uses one title for both.
 */
type ListRowProps = { title: string; sheetTitle: string; sections: ListMessageSection[] };

function ListRow({ title, sheetTitle, sections }: ListRowProps) {
  // The sections travel as route parameters, from which TemplateSections reads them.
  const open = () => openBottomSheet('Modal', { modalType: Modal.TemplateSections, sections, title: sheetTitle });
  return (
    <Press label={title} onPress={withHaptic(open)}>
      <Action title={title} type="LIST" preset="timeline" />
    </Press>
  );
}

const $column: ViewStyle = { gap: 6, maxWidth: '100%' };
