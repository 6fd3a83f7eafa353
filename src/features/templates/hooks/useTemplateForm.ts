import { type ComponentRef, useEffect, useEffectEvent, useRef, useState } from 'react';
import type { TextInput } from 'react-native';
import { useWorkspaceApiClient } from '@/core/api/query/ApiClientContext';
import { haptic } from '@/core/helpers/haptic';
import type { LocalAttachment } from '@/model/files';
import type { MessageTemplate } from '@/model/template';
import { populateTemplateWithReviewConfiguration } from '../actions/populateTemplate';
import { restoreTemplateForm, type TemplateDraftValues } from '../actions/templateDraft';
import { getMissing, type TemplateForm, toTemplateForm } from '../logic/templateForm';
import { getUnsentKey, unsentTemplates } from '../state/unsentTemplates';

type Field = ComponentRef<typeof TextInput>;
type Opened = {
  conversationId: string;
  template: MessageTemplate;
  reviewConfigId?: string;
  draftTemplate?: TemplateDraftValues;
};

/** Until the screen has come to rest: a keyboard that opens before makes it jump. */
const RESTING = 200;

/** The values of a template: what is known of the customer, and what the user fills in. */
export function useTemplateForm({ conversationId, template, reviewConfigId, draftTemplate }: Opened) {
  const apiClient = useWorkspaceApiClient();
  const unsentKey = getUnsentKey(conversationId, template.id);
  // What was not sent before is as the user has left it, unless it holds the link of another review profile.
  const [form, setForm] = useState(() => (reviewConfigId ? undefined : unsentTemplates.get(unsentKey)));
  const [isTried, setIsTried] = useState(false);
  const fields = useRef(new Map<string, Field>());

  const focusMissing = (values: TemplateForm) => {
    const { variables, suffixes } = getMissing(template, values);
    const [first] = [...variables, ...suffixes];
    if (first) fields.current.get(first)?.focus();
  };
  const populate = useEffectEvent(async (isOpen: () => boolean) => {
    const fill = async () => {
      const known = toTemplateForm(
        await populateTemplateWithReviewConfiguration(template, conversationId, reviewConfigId),
      );
      return draftTemplate ? restoreTemplateForm(apiClient, template, known, draftTemplate) : known;
    };
    const values = form ?? (await fill());
    if (!isOpen()) return;
    if (reviewConfigId) unsentTemplates.clear(unsentKey);
    setForm(values);
    setTimeout(() => isOpen() && focusMissing(values), RESTING);
  });
  useEffect(() => {
    let isOpen = true;
    populate(() => isOpen);
    return () => {
      isOpen = false;
    };
  }, []);

  const change = (toChanges: (current: TemplateForm) => Partial<TemplateForm>) => {
    // A file arrives later than it was asked for: the form can have changed since.
    const current = unsentTemplates.get(unsentKey) ?? form;
    if (!current) return;
    const next = { ...current, ...toChanges(current) };
    unsentTemplates.set(unsentKey, next);
    setForm(next);
  };

  return {
    /** Absent until it is known what can be filled in for the user. */
    form,
    /** What the user was told to fill in, and has not yet. */
    missing: form && isTried ? getMissing(template, form) : undefined,
    setVariable: (key: string, value: string) =>
      change(({ variables }) => ({ variables: { ...variables, [key]: value } })),
    setSuffix: (id: string, value: string) => change(({ suffixes }) => ({ suffixes: { ...suffixes, [id]: value } })),
    setMedia: (media: LocalAttachment) => change(() => ({ media })),
    /** The values when nothing is missing; otherwise the first empty field gets the focus. */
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
