import { getTranslator } from '@/i18n/getTranslator';
import type { TemplateButton } from '@/model/template';
import type { TimelineMessage } from '@/model/timeline';

export type ListMessageSection = NonNullable<TimelineMessage['sections']>[number];

export type TemplateButtonsOverflow = {
  buttons: TemplateButton[];
  /** A row that opens all buttons. */
  section: { title: string; bottomSheetTitle: string; sections: ListMessageSection[] } | null;
};

/** Up to three buttons stand under a message. Of more, the first two do, and a row that shows all. */
export function getTruncatedButtons(buttons: TemplateButton[] = []): TemplateButtonsOverflow {
  if (buttons.length <= 3) return { buttons, section: null };
  const { title, bottomSheet } = getTranslator().conversation.timeline.templateButtons;
  const rows = buttons.map(({ text }, index) => ({
    id: `timeline_button_${index}`,
    title: text ?? '',
    description: '',
  }));
  return {
    buttons: buttons.slice(0, 2),
    section: {
      title: title(),
      bottomSheetTitle: bottomSheet.title(),
      sections: [{ title: bottomSheet.description(), rows }],
    },
  };
}
