import type { ComponentType } from 'react';

export interface GallerySection {
  title: string;
  /** Draws a component in each of its states. */
  Content: ComponentType;
  /** The content takes the whole page and scrolls by itself, if at all. */
  fills?: boolean;
  /** The component looks the same in both modes, and stands on dark screens only. */
  staysDark?: boolean;
}
