import type { GallerySection } from './types';

export const sharedSections: GallerySection[] = [];
