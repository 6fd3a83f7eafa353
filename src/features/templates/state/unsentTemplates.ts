import { createKeyedStore } from '@/core/helpers/createKeyedStore';
import type { TemplateForm } from '../logic/templateForm';

/** What was filled into a template and has not been sent, by `getUnsentKey`. A closed screen or a refusal loses nothing. */
export const unsentTemplates = createKeyedStore<TemplateForm | undefined>(undefined, 'session');

export const getUnsentKey = (conversationId: string, templateId: string) => `${conversationId}:${templateId}`;
