/*
 * Turns the stored templates into the rows of the list in two cached steps: grouping by variant,
 * then flattening or searching. Typing or opening a folder repeats only the second step. The
 * caches compare inputs by identity, so a changed set of open folders must be a new map.
 */
import { createSelector } from '@reduxjs/toolkit';
import { createHelpersSelector } from '@/core/store/loading';
import type { RootState } from '@/core/store/store';
import { getTranslator } from '@/i18n/getTranslator';
import { groupTemplates, type SelectTemplateVariant, searchTemplateRows, toTemplateRows } from '../logic/templateTree';
import { templatesAdapter } from './templates';

export const getV2TemplatesHelpers = createHelpersSelector((state) => state.templates);

const getV2Templates = templatesAdapter.getSelectors((state: RootState) => state.templates.templates).selectAll;

/**
 * Each input selector gets the same arguments, so the query has to be skipped here to reach the
 * variant.
 */
const getVariant = (_: RootState, _query: string, variant: SelectTemplateVariant) => variant;

/**
 * The folder's title is an input as well, so a change of language builds the groups again.
 */
const getGroupedV2Templates = createSelector(
  [getV2Templates, getVariant, () => getTranslator().conversation.selectTemplate.whatsApp()],
  groupTemplates,
);

/** The rows of the list. A search also finds templates in closed folders. */
export const getQueriedV2Templates = createSelector(
  [
    getGroupedV2Templates,
    (_: RootState, query: string) => query,
    (_: RootState, _query: string, _variant: SelectTemplateVariant, openFolders: ReadonlyMap<string, true>) =>
      openFolders,
  ],
  (templates, query, openFolders) =>
    query
      ? searchTemplateRows(
          toTemplateRows(templates, () => true),
          query,
        )
      : toTemplateRows(templates, (id) => openFolders.has(id)),
);
