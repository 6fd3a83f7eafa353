import { type ComponentRef, useEffect, useEffectEvent, useRef, useState } from 'react';
import type { TextInput } from 'react-native';
import { useWorkspaceApiClient } from '@/core/api/query/ApiClientContext';
import { haptic } from '@/core/helpers/haptic';
import { useIsOpen } from '@/design/shared/useIsOpen';
import { usePicking } from '@/features/media/hooks/usePicking';
import type { LocalAttachment } from '@/model/files';
import type { MessageTemplate } from '@/model/template';
import { populateTemplateWithReviewConfiguration } from '../actions/populateTemplate';
import { restoreTemplateForm, type TemplateDraftValues } from '../actions/templateDraft';
import { getFieldOrder, getMissing, type TemplateForm, toTemplateForm } from '../logic/templateForm';
import { getUnsentKey, unsentTemplates } from '../state/unsentTemplates';

type Field = ComponentRef<typeof TextInput>;
type Opened = {
  conversationId: string;
  template: MessageTemplate;
  reviewConfigId?: string;
  draftTemplate?: TemplateDraftValues;
};

/** In ms. Waits for the screen's opening animation: a keyboard that opens during it makes the screen jump. */
const RESTING = 200;

/** The form of a template. It starts with the customer's data, as far as the platform knows them. */
export function useTemplateForm({ conversationId, template, reviewConfigId, draftTemplate }: Opened) {
  const apiClient = useWorkspaceApiClient();
  const unsentKey = getUnsentKey(conversationId, template.id);
  // Continue with the values of the last time, except if another review profile was chosen, since they have the old link,
  // or if there is a draft, which may have been changed on another device since.
  const startsAnew = Boolean(reviewConfigId || draftTemplate);
  const [form, setForm] = useState(() => (startsAnew ? undefined : unsentTemplates.get(unsentKey)));
  const [isTried, setIsTried] = useState(false);
  const { isPicking, waitFor } = usePicking();
  const isOpen = useIsOpen();
  const fields = useRef(new Map<string, Field>());

  const focusMissing = (values: TemplateForm) => {
    const { variables, suffixes } = getMissing(template, values);
    const first = getFieldOrder(template).find((key) => variables.includes(key) || suffixes.includes(key));
    if (first) fields.current.get(first)?.focus();
  };
  const populate = useEffectEvent(async () => {
    const fill = async () => {
      const known = toTemplateForm(
        await populateTemplateWithReviewConfiguration(template, conversationId, reviewConfigId),
      );
      return draftTemplate ? restoreTemplateForm(apiClient, template, known, draftTemplate) : known;
    };
    const values = form ?? (await fill());
    if (!isOpen()) return;
    if (startsAnew) unsentTemplates.clear(unsentKey);
    setForm(values);
    setTimeout(() => isOpen() && focusMissing(values), RESTING);
  });
  useEffect(() => void populate(), []);

  const change = (toChanges: (current: TemplateForm) => Partial<TemplateForm>) => {
    // Read the latest values: the form can have changed while a file was being picked.
    const current = unsentTemplates.get(unsentKey) ?? form;
    if (!current) return;
    const next = { ...current, ...toChanges(current) };
    unsentTemplates.set(unsentKey, next);
    setForm(next);
  };

  return {
    /** `undefined` until the platform has filled in the customer's data. */
    form,
    /** The empty fields. Set after the first attempt to send. */
    missing: form && isTried ? getMissing(template, form) : undefined,
    setVariable: (key: string, value: string) =>
      change(({ variables }) => ({ variables: { ...variables, [key]: value } })),
    setSuffix: (id: string, value: string) => change(({ suffixes }) => ({ suffixes: { ...suffixes, [id]: value } })),
    setMedia(media: LocalAttachment) {
      // The user can have closed the screen and signed out meanwhile: the next user would find the file and the whole form.
      if (isOpen()) change(() => ({ media }));
    },
    /** Whether a chosen file is not ready yet. Without it the example file of the template would be sent. */
    isPicking,
    waitFor,
    /** Returns the values if none is missing. Otherwise it focuses the first empty field. */
    submit() {
      if (!form) return undefined;
      const { media, variables, suffixes } = getMissing(template, form);
      if (!media && variables.length + suffixes.length === 0) return form;
      setIsTried(true);
      haptic.error();
      focusMissing(form);
      return undefined;
    },
    register: (key: string) => (field: Field | null) => {
      if (field) fields.current.set(key, field);
      else fields.current.delete(key);
    },
    focus: (key?: string) => key && fields.current.get(key)?.focus(),
  };
}

export type TemplateFormControl = ReturnType<typeof useTemplateForm>;
