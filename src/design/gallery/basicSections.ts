import { ButtonsSection } from './ButtonsSection';
import { TextSection } from './TextSection';
import type { GallerySection } from './types';

export const basicSections: GallerySection[] = [
  { title: 'Text', Section: TextSection },
  { title: 'Buttons', Section: ButtonsSection },
];
