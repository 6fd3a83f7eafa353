/*
 * The shape of a gallery entry: a title and a component rendered without props.
 */
import type { ComponentType } from 'react';

export type GallerySection = { title: string; Section: ComponentType };
