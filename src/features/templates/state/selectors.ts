import { createSelector } from '@reduxjs/toolkit';
import type { RootState } from '@/core/store/store';
import { getTranslator } from '@/i18n/getTranslator';
import { groupTemplates, searchTemplateRows, toTemplateRows } from '../logic/templateTree';
import { templatesAdapter } from './templates';

const NO_FOLDERS: ReadonlyMap<string, true> = new Map();

export const getV2TemplatesHelpers = createSelector(
  [(state: RootState) => state.templates.isLoading, (state: RootState) => state.templates.isError],
  (isLoading, isError) => ({ isLoading, isError }),
);

const getV2Templates = templatesAdapter.getSelectors((state: RootState) => state.templates.templates).selectAll;

const getVariant = (_: RootState, _query: string, variant = 'default') => variant;

const getGroupedV2Templates = createSelector(
  [getV2Templates, getVariant, () => getTranslator().conversation.selectTemplate.whatsApp()],
  groupTemplates,
);

/** The rows of the list. A search also finds templates in closed folders. */
export const getQueriedV2Templates = createSelector(
  [
    getGroupedV2Templates,
    (_: RootState, query: string) => query,
    (_: RootState, _query: string, _variant?: string, expandedFolders = NO_FOLDERS) => expandedFolders,
  ],
  (templates, query, expandedFolders) =>
    query
      ? searchTemplateRows(
          toTemplateRows(templates, () => true),
          query,
        )
      : toTemplateRows(templates, (id) => expandedFolders.has(id)),
);
