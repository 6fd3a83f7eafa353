import type { ApiClient } from '@/core/api/query/ApiClient';
import { Logger } from '@/core/helpers/Logger';
import type { RouteParams } from '@/core/navigation/types';
import type { Actor } from '@/core/session/Actor';
import { getWriteDraftDTOFromV4SendMessagePayload } from '@/features/composer/logic/getWriteDraftDTOFromV4SendMessagePayload';
import type { MessageTemplate } from '@/model/template';
import { getDynamicButtons, getTemplateFields, type TemplateForm, toMedia } from '../logic/templateForm';
import { fetchFiles } from '../queries/files';
import { preparePayload } from './sendTemplate';

export type TemplateDraftValues = NonNullable<RouteParams['ComposeTemplate']['draftTemplate']>;

async function findMedia(apiClient: ApiClient, fileId: string) {
  try {
    const [file] = await fetchFiles(apiClient, { fileIds: [fileId] });
    return file && toMedia(file);
  } catch (failure) {
    Logger.warn('TEMPLATES', 'The file of a draft was not found', failure);
    return undefined;
  }
}

/** Restores the form from a draft, which has the values in the order of the fields. */
export async function restoreTemplateForm(
  apiClient: ApiClient,
  template: MessageTemplate,
  form: TemplateForm,
  { variableValues, dynamicUrlButtonSuffixes = [], headerFileId }: TemplateDraftValues,
): Promise<TemplateForm> {
  const restore = (keys: string[], values: string[], others: Record<string, string>) =>
    values.length > 0 ? Object.fromEntries(keys.map((key, index) => [key, values[index] ?? ''])) : others;
  const fields = getTemplateFields(template).map(({ key }) => key);
  const buttons = getDynamicButtons(template).map(({ id }) => id);
  return {
    variables: restore(fields, variableValues, form.variables),
    suffixes: restore(buttons, dynamicUrlButtonSuffixes, form.suffixes),
    // If the chosen file is not found the user has to choose again: the customer must not get the example instead.
    media: headerFileId && headerFileId !== form.media?.fileId ? await findMedia(apiClient, headerFileId) : form.media,
  };
}

/** The draft to save for a template. */
export async function prepareTemplateDraft(template: MessageTemplate, form: TemplateForm, actor: Actor) {
  return getWriteDraftDTOFromV4SendMessagePayload(await preparePayload(template, form, actor));
}
