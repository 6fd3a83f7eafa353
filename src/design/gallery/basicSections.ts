/*
 * Pairs eight sections with the titles they go by. The components are referenced and not rendered
 * here, so loading the list draws nothing.
 */
import { AlertsSection } from './AlertsSection';
import { ArtworkSection } from './ArtworkSection';
import { ButtonsSection } from './ButtonsSection';
import { EmptySection } from './EmptySection';
import { PeopleSection } from './PeopleSection';
import { ScreenHeadersSection } from './ScreenHeadersSection';
import { StackSheetSection } from './StackSheetSection';
import { TextSection } from './TextSection';
import type { GallerySection } from './types';

/**
 * The order is that of the array. Titles and components match entries in sections.ts, so a renamed
 * section has to be changed in both lists.
 */
export const basicSections: GallerySection[] = [
  { title: 'Text', Section: TextSection },
  { title: 'Buttons', Section: ButtonsSection },
  { title: 'People', Section: PeopleSection },
  { title: 'Headers', Section: ScreenHeadersSection },
  { title: 'Stack sheet', Section: StackSheetSection },
  { title: 'Empty', Section: EmptySection },
  { title: 'Artwork', Section: ArtworkSection },
  { title: 'Alerts', Section: AlertsSection },
];
