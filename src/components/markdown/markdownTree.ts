/** A run of text that has one look. */
export interface Span {
  type: 'span';
  text: string;
  strong?: boolean;
  em?: boolean;
  del?: boolean;
  code?: boolean;
  href?: string;
}

export interface Picture {
  type: 'picture';
  uri: string;
  alt: string;
  href?: string;
}

export type HeadingLevel = 'h1' | 'h2' | 'h3' | 'h4' | 'h5' | 'h6';

export interface Table {
  type: 'table';
  align: ('left' | 'center' | 'right' | null)[];
  /** The first row is the head. */
  rows: Span[][][];
}

export type Block =
  /** `li` is the line of a list item, which has no paragraph's margin. */
  | { type: 'text'; kind: 'paragraph' | 'li' | HeadingLevel; spans: Span[] }
  | { type: 'quote'; blocks: Block[] }
  | { type: 'list'; items: { marker: string; blocks: Block[] }[] }
  | { type: 'code'; text: string }
  | { type: 'rule' }
  | Picture
  | Table;

/** The lines of a text, for where only spans fit. A link there leads nowhere. */
export function linesOf(blocks: Block[]): Span[][] {
  return blocks.flatMap((block): Span[][] => {
    switch (block.type) {
      case 'text':
        return [block.spans.map(({ href, ...span }) => span)];
      case 'quote':
        return linesOf(block.blocks);
      case 'list':
        return block.items.flatMap(({ marker, blocks: [first, ...others] }) => [
          [{ type: 'span', text: `${marker} ` }, ...linesOf(first ? [first] : []).flat()],
          ...linesOf(others),
        ]);
      case 'code':
        return [[{ type: 'span', text: block.text }]];
      case 'table':
        return block.rows.map((cells) =>
          cells.flatMap((spans, column) =>
            column === 0 ? spans : [{ type: 'span', text: '  ' }, ...spans],
          ),
        );
      default:
        return [];
    }
  });
}

/** What can be read in a block, without its markers. */
export function textOf(block: Block): string {
  switch (block.type) {
    case 'text':
      return block.spans.map(({ text }) => text).join('');
    case 'quote':
      return block.blocks.map(textOf).join(' ');
    case 'list':
      return block.items.flatMap(({ blocks }) => blocks.map(textOf)).join(' ');
    case 'code':
      return block.text;
    default:
      return '';
  }
}
