import { SvgXml } from 'react-native-svg';

export interface SvgDrawingProps {
  markup: string;
  height: number;
  scale: number;
  onError: () => void;
}

/** Draws a whole SVG document at a height; the width follows from the document. */
export function SvgDrawing({ markup, height, scale, onError }: SvgDrawingProps) {
  return (
    <SvgXml xml={markup} height={height} onError={onError} style={{ transform: [{ scale }] }} />
  );
}
