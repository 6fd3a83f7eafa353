import type { Translator } from '@/i18n/Translator';
import type { TemplateButton } from '@/model/template';
import type { TimelineMessage } from '@/model/timeline';

export type ListMessageSection = NonNullable<TimelineMessage['sections']>[number];

type TemplateButtonsOverflow = {
  buttons: TemplateButton[];
  /** The row that opens a sheet with all buttons. */
  section: { title: string; bottomSheetTitle: string; sections: ListMessageSection[] } | null;
};

/** A message shows up to three buttons. If it has more, it shows the first two and a row that opens all of them. */
export function getTruncatedButtons(t: Translator, buttons: TemplateButton[]): TemplateButtonsOverflow {
  if (buttons.length <= 3) return { buttons, section: null };
  const { title, bottomSheet } = t.conversation.timeline.templateButtons;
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
