// biome-ignore-all lint/suspicious/noArrayIndexKey: the parts of a text have only their place
import type { ComponentType, ReactNode } from 'react';
import { type TextStyle, View } from 'react-native';
import { Pressable } from '@/components/controls/Pressable';
import { TextLink } from '@/components/controls/TextLink';
import { Scroller } from '@/components/scrolling/Scroller';
import { Text } from '@/components/text/Text';
import { openLink } from '@/components/webView/openLink';
import { beginsRightToLeft } from '@/values/textDirection';
import type { PictureProps } from './MarkdownPicture';
import type { MarkdownSheet } from './markdownSheet';
import { type Block, type Picture, type Span, type Table, textOf } from './markdownTree';

/**
 * What stays the same for a whole text. It is handed down unchanged, so blocks inside quotes and
 * lists look like those outside.
 */
interface Pen {
  sheet: MarkdownSheet;
  selectable?: boolean;
  Picture: ComponentType<PictureProps>;
}

/**
 * Quotes and list items come back here for their own blocks, so the nesting of the views follows
 * that of the tree.
 */
export function drawBlocks(blocks: Block[], pen: Pen): ReactNode {
  return blocks.map((block, key) => drawBlock(block, key, pen));
}

function drawBlock(block: Block, key: number, pen: Pen): ReactNode {
  const { sheet, selectable } = pen;
  switch (block.type) {
    case 'text': {
      const style = sheet[block.kind];
      const isHeading = block.kind !== 'paragraph' && block.kind !== 'li';
      // Emphasis has the body's size, which a heading overrules.
      const size = isHeading ? { fontSize: style.fontSize, lineHeight: style.lineHeight } : null;
      // The level is the second character of the kind: `h3` gives 3. For a paragraph or list line
      // this is `false`, and spreading that adds no props.
      const heading = isHeading && {
        role: 'heading' as const,
        'aria-level': Number(block.kind[1]),
      };
      return (
        <Text key={key} {...heading} selectable={selectable} style={style}>
          {drawSpans(block.spans, sheet, size)}
        </Text>
      );
    }
    case 'quote': {
      // The side is chosen once from all the text within, nested blocks included, and moves both
      // the bar and the padding.
      const isFromRight = beginsRightToLeft(textOf(block));
      return (
        <View key={key} style={isFromRight ? sheet.blockquoteFromRight : sheet.blockquote}>
          {drawBlocks(block.blocks, pen)}
        </View>
      );
    }
    case 'list': {
      // `textOf` leaves the markers out, so a number or bullet has no say in the direction. A
      // nested list decides for itself when it is drawn.
      const isFromRight = beginsRightToLeft(textOf(block));
      const itemStyle = isFromRight ? sheet.listItemFromRight : sheet.listItem;
      const markerStyle = isFromRight ? sheet.markerFromRight : sheet.marker;
      return (
        <View key={key} role="list" style={sheet.list}>
          {block.items.map(({ marker, blocks }, position) => (
            <View key={position} role="listitem" style={itemStyle}>
              <Text style={markerStyle}>{marker}</Text>
              <View style={sheet.itemBody}>{drawBlocks(blocks, pen)}</View>
            </View>
          ))}
        </View>
      );
    }
    case 'code':
      return (
        <Scroller
          key={key}
          horizontal
          style={[sheet.sideways, sheet.codeBlock]}
          contentContainerStyle={sheet.codeContent}
        >
          <Text selectable={selectable} style={sheet.text}>
            {block.text}
          </Text>
        </Scroller>
      );
    case 'rule':
      return <View key={key} role="separator" style={sheet.rule} />;
    case 'picture':
      return drawPicture(block, key, pen);
    case 'table':
      return drawTable(block, key, pen);
  }
}

/**
 * The result has to stand inside a `Text`, since spans without marks come back as bare strings.
 * `MarkdownLines` relies on this too.
 */
export function drawSpans(spans: Span[], sheet: MarkdownSheet, size: TextStyle | null = null) {
  return spans.map(({ text, strong, em, del, code, href }, key) => {
    if (!strong && !em && !del && !code && !href) return text;
    // Later entries win, so a link's colour overrules that of emphasis, and `size` must stay last
    // to keep bold words in a heading as large as the rest of it.
    const style = [
      strong && sheet.strong,
      em && sheet.em,
      del && sheet.del,
      code && sheet.codespan,
      Boolean(href) && sheet.link,
      size,
    ];
    return href ? (
      <TextLink key={key} style={style} onPress={() => openLink(href)}>
        {text}
      </TextLink>
    ) : (
      <Text key={key} style={style}>
        {text}
      </Text>
    );
  });
}

function drawPicture({ uri, alt, href }: Picture, key: number, pen: Pen) {
  // With the address in the key, a new picture in the same place starts afresh instead of keeping
  // the proportions of the one before.
  const picture = <pen.Picture key={`${key} ${uri}`} uri={uri} alt={alt} />;
  if (!href) return picture;
  // An empty alt text falls back to the address, so the link still has a name to be read out.
  return (
    <Pressable key={key} role="link" aria-label={alt || href} onPress={() => openLink(href)}>
      {picture}
    </Pressable>
  );
}

/**
 * Each row is a view of its own, so nothing ties the columns together but the equal width and
 * growth of the cells. A column without an alignment gets `auto`. Row 0 is the head, as `tableOf`
 * puts it first.
 */
function drawTable({ rows, align }: Table, key: number, { sheet, selectable }: Pen) {
  return (
    <Scroller key={key} horizontal style={sheet.sideways} contentContainerStyle={sheet.table}>
      {rows.map((cells, row) => (
        <View key={row} style={sheet.tableRow}>
          {cells.map((spans, column) => (
            <Text
              key={column}
              selectable={selectable}
              style={[
                sheet.tableCell,
                row === 0 && sheet.tableHead,
                { textAlign: align[column] ?? 'auto' },
              ]}
            >
              {drawSpans(spans, sheet)}
            </Text>
          ))}
        </View>
      ))}
    </Scroller>
  );
}
