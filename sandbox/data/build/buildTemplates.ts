/*
 * Fills the workspace with the message templates planned for its company. The plans name a folder
 * and a type for each template, and the loop creates a GROUP template the first time it meets a
 * pair of them, then hangs the following templates below it. Bodies and text headers pass through
 * the same small parser, which turns marked text into document nodes. Ids are drawn while the loop
 * runs, so the order of the plans decides them.
 */
import type { ProsemirrorNode } from '../../../src/model/richText';
import type { MessageTemplate } from '../../../src/model/template';
import { addDemoFile } from '../files/addDemoFile';
import { type TemplatePlan, templates } from '../material/templates';
import { DAY, type Scaffold, toTime } from './scaffold';

const empty = (): ProsemirrorNode => ({ type: 'doc', content: [{ type: 'paragraph' }] });

/** Converts a text to a document in which fields and review links are separate nodes. */
function toDocument(text: string): ProsemirrorNode {
  // A piece is either a whole marker or the text between two of them: "{name:First name}" gives a
  // variable with identifier "name" and title "First name", and "[stars]" gives a stencil.
  const toNode = (piece: string): ProsemirrorNode => {
    const [, identifier, title] = /^\{(\w+):(.+)\}$/.exec(piece) ?? [];
    if (identifier) return { type: 'variable', attrs: { identifier, title } };
    const [, stencil] = /^\[(\w+)\]$/.exec(piece) ?? [];
    return stencil
      ? { type: 'stencil', attrs: { identifier: stencil, title: stencil } }
      : { type: 'text', text: piece };
  };
  // The capturing group makes `split` keep the markers, so "Hi {name:First name}!" becomes three
  // pieces. Markers at the edge of a line leave empty strings, which the filter removes; an empty
  // line stays a paragraph with no content.
  const content = text.split('\n').map((line) => ({
    type: 'paragraph',
    content: line
      .split(/(\{\w+:[^}]+\}|\[\w+\])/)
      .filter(Boolean)
      .map(toNode),
  }));
  return { type: 'doc', content };
}

export function buildTemplates({ world, workspace, company, now }: Scaffold) {
  const createdAt = toTime(now - 120 * DAY);
  // Any header that is not text needs an example file, whose name comes from the plan.
  const toHeader = (header: TemplatePlan['header']): MessageTemplate['header'] => {
    if (!header) return null;
    if (header.type === 'TEXT') return { type: 'TEXT', headerDocument: toDocument(header.text) };
    const exampleFile = addDemoFile(workspace, { id: world.nextId('file'), name: header.file, createdAt });
    return { type: header.type, exampleFile };
  };
  // The type belongs to the key, so a folder name used for two types gives two groups.
  const folderIds = new Map<string, string>();
  for (const { folder, title, type, body, header, footer = null, buttons = [] } of templates[company.key]) {
    let parentId = folderIds.get(`${type} ${folder}`);
    if (!parentId) {
      parentId = world.nextId('template');
      folderIds.set(`${type} ${folder}`, parentId);
      workspace.templates.set(parentId, {
        id: parentId,
        title: folder,
        workspaceId: workspace.id,
        type: 'GROUP',
        parentId: null,
        body: empty(),
        buttons: [],
      });
    }
    const id = world.nextId('template');
    workspace.templates.set(id, {
      id,
      title,
      workspaceId: workspace.id,
      type,
      parentId,
      body: toDocument(body),
      header: toHeader(header),
      footer,
      buttons: buttons.map((button) => ({ id: world.nextId('button'), ...button })),
    });
  }
}
