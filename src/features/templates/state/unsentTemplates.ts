import { createKeyedStore } from '@/core/helpers/createKeyedStore';
import { getFirstId } from '@/features/composer/state/composer';
import type { TemplateForm } from '../logic/templateForm';

/**
 * Values of templates that were not sent, by `getUnsentKey`. They are kept when the screen closes or the sending fails.
 */
export const unsentTemplates = createKeyedStore<TemplateForm | undefined>(undefined, 'session');

export const getUnsentKey = (conversationId: string, templateId: string) =>
  `${getFirstId(conversationId)}:${templateId}`;
