import type { ComponentType, ReactNode } from 'react';
import { Text } from '@/components/text/Text';
import { drawBlocks, drawSpans } from './drawBlocks';
import { MarkdownErrorBoundary } from './MarkdownErrorBoundary';
import { MarkdownPicture, type PictureProps } from './MarkdownPicture';
import type { MarkdownSheet } from './markdownSheet';
import { linesOf } from './markdownTree';
import { parseMarkdown } from './parseMarkdown';

interface MarkdownProps {
  value: string;
  sheet: MarkdownSheet;
  selectable?: boolean;
  Picture?: ComponentType<PictureProps>;
  /** Shown when the markdown cannot be drawn; by default its source, as plain text. */
  fallback?: ReactNode;
}

/** The blocks of a markdown text, drawn straight into the view around it. */
export function Markdown({ fallback, ...props }: MarkdownProps) {
  return (
    <MarkdownErrorBoundary
      fallback={fallback ?? <Text style={props.sheet.paragraph}>{props.value}</Text>}
    >
      <MarkdownBlocks {...props} />
    </MarkdownErrorBoundary>
  );
}

function MarkdownBlocks({ value, sheet, selectable, Picture = MarkdownPicture }: MarkdownProps) {
  const blocks = useBlocks(value);
  return drawBlocks(blocks, { sheet, selectable, Picture });
}

/** The lines of a markdown text, for the inside of a `Text` that is cut after some of them. */
export function MarkdownLines(props: Pick<MarkdownProps, 'value' | 'sheet'>) {
  return (
    <MarkdownErrorBoundary fallback={props.value}>
      <MarkdownSpans {...props} />
    </MarkdownErrorBoundary>
  );
}

function MarkdownSpans({ value, sheet }: Pick<MarkdownProps, 'value' | 'sheet'>) {
  const lines = linesOf(useBlocks(value));
  const spans = lines.flatMap((line, position) =>
    position === 0 ? line : [{ type: 'span' as const, text: '\n' }, ...line],
  );
  return drawSpans(spans, sheet);
}

/** Apart from the drawing, so that a new look parses nothing again. */
function useBlocks(value: string) {
  'use memo';
  return parseMarkdown(value);
}
