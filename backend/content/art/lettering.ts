import { embeddedFace } from '../../site/faces';

/** Lets a drawing write in Archivo. */
export const archivo = () => `<style>${embeddedFace('archivo')}</style>`;

/** In a drawing that holds `archivo()`. */
export const words = (text: string, x: number, y: number, size: number, fill: string, more = '') =>
  `<text x="${x}" y="${y}" font-family="Archivo" font-size="${size}" fill="${fill}" ${more}>${text}</text>`;
