import type { SvgDrawingProps } from './SvgDrawing';

/** As a picture: the browser draws every SVG feature, and runs no script of the document. */
export function SvgDrawing({ markup, height, scale, onError }: SvgDrawingProps) {
  return (
    <img
      alt=""
      draggable={false}
      src={`data:image/svg+xml;charset=utf-8,${encodeURIComponent(markup)}`}
      onError={onError}
      style={{ height, maxWidth: '100%', objectFit: 'contain', transform: `scale(${scale})` }}
    />
  );
}
