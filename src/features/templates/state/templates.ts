import { createEntityAdapter, createSlice } from '@reduxjs/toolkit';
import { root } from '@/core/store/store';
import { getTemplates, type TemplateNode } from './actions';

export const templatesAdapter = createEntityAdapter<TemplateNode>({
  sortComparer: (a, b) => a.title.toUpperCase().localeCompare(b.title.toUpperCase()),
});

const initialState = {
  isLoading: false,
  isError: false,
  templates: templatesAdapter.getInitialState(),
  /** The id of the latest request. Older answers may belong to another channel and are ignored. */
  request: '',
};
export type TemplatesState = typeof initialState;

/** The templates of the channel that was loaded last. */
export const templates = createSlice({
  name: 'templates',
  initialState,
  reducers: {},
  extraReducers: (builder) => {
    builder
      .addCase(getTemplates.pending, (state, { meta }) => {
        state.request = meta.requestId;
        state.isError = false;
        state.isLoading = true;
        if (!meta.arg.keep) templatesAdapter.removeAll(state.templates);
      })
      .addCase(getTemplates.fulfilled, (state, { payload, meta }) => {
        if (state.request !== meta.requestId) return;
        state.isLoading = false;
        // `addMany`, since some folders are in the list twice: both kinds of templates are loaded with their folders.
        templatesAdapter.removeAll(state.templates);
        templatesAdapter.addMany(state.templates, payload);
      })
      .addCase(getTemplates.rejected, (state, { meta }) => {
        if (state.request !== meta.requestId) return;
        state.isLoading = false;
        state.isError = !meta.aborted;
      });
  },
});

templates.injectInto(root);

declare module '@/core/store/store' {
  interface FeatureSlices {
    templates: TemplatesState;
  }
}
