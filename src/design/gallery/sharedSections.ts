/*
 * Pairs five sections, from menus to chat headers, with their titles, in the same form as the
 * basic sections.
 */
import { ChatHeadersSection } from './ChatHeadersSection';
import { FieldsSection } from './FieldsSection';
import { ListsSection } from './ListsSection';
import { MenusSection } from './MenusSection';
import { SheetsSection } from './SheetsSection';
import type { GallerySection } from './types';

/**
 * These titles also stand in sections.ts, so keep both in step.
 */
export const sharedSections: GallerySection[] = [
  { title: 'Menus', Section: MenusSection },
  { title: 'Sheets', Section: SheetsSection },
  { title: 'Fields', Section: FieldsSection },
  { title: 'Lists', Section: ListsSection },
  { title: 'Chat headers', Section: ChatHeadersSection },
];
