/*
 * Lists the sections that the gallery screen offers, pairing a title with the component that draws
 * it. The screen makes its tabs from this array and finds the chosen section in it by title.
 */
import type { ComponentType } from 'react';
import { AlertsSection } from './AlertsSection';
import { ArtworkSection } from './ArtworkSection';
import { ButtonsSection } from './ButtonsSection';
import { ChatHeadersSection } from './ChatHeadersSection';
import { ComposerSection } from './ComposerSection';
import { EmptySection } from './EmptySection';
import { FieldsSection } from './FieldsSection';
import { ListsSection } from './ListsSection';
import { MarksSection } from './MarksSection';
import { MenusSection } from './MenusSection';
import { MotionSection } from './MotionSection';
import { PeopleSection } from './PeopleSection';
import { ScreenHeadersSection } from './ScreenHeadersSection';
import { SheetsSection } from './SheetsSection';
import { StackSheetSection } from './StackSheetSection';
import { TextSection } from './TextSection';
import { ToastsSection } from './ToastsSection';

/**
 * The order here is the order of the tabs, and the first entry is also what the screen shows when
 * the route names no known section. A title is part of the route too, so renaming one makes old
 * addresses fall back to "Text". Entries hold components, not elements: a section is mounted while
 * it is chosen and loses its state, such as a ticked box, when another tab is pressed.
 */
export const sections: { title: string; Section: ComponentType }[] = [
  { title: 'Text', Section: TextSection },
  { title: 'Artwork', Section: ArtworkSection },
  { title: 'Buttons', Section: ButtonsSection },
  { title: 'People', Section: PeopleSection },
  { title: 'Marks', Section: MarksSection },
  { title: 'Fields', Section: FieldsSection },
  { title: 'Composer', Section: ComposerSection },
  { title: 'Menus', Section: MenusSection },
  { title: 'Lists', Section: ListsSection },
  { title: 'Headers', Section: ScreenHeadersSection },
  { title: 'Chat headers', Section: ChatHeadersSection },
  { title: 'Sheets', Section: SheetsSection },
  { title: 'Stack sheet', Section: StackSheetSection },
  { title: 'Empty', Section: EmptySection },
  { title: 'Alerts', Section: AlertsSection },
  { title: 'Toasts', Section: ToastsSection },
  { title: 'Motion', Section: MotionSection },
];
