import { Lexer, type MarkedToken, type Token, type Tokens } from 'marked';
import { isOwnMedia } from '@/config/mediaHosts';
import { isFollowedInText } from '@/services/links/textLink';
import { decodeEntities } from './decodeEntities';
import type { Block, Picture, Span } from './markdownTree';

/** Quotes and lists deeper than this would leave no room for their text. */
const MAX_DEPTH = 6;

const HEADINGS = ['h1', 'h2', 'h3', 'h4', 'h5', 'h6'] as const;

type TextKind = Extract<Block, { type: 'text' }>['kind'];
type Marks = Omit<Span, 'type' | 'text'>;

/** Of a text made to be slow, ten times this would hold the app up for seconds. */
const LONGEST_MARKDOWN = 10_000;

/**
 * Reads GitHub-flavoured markdown. HTML stays text, and a single line break a break. A very long text
 * stays as it is written.
 */
export function parseMarkdown(source: string): Block[] {
  if (source.length > LONGEST_MARKDOWN) return [asWritten({ raw: source })];
  return blocksOf(Lexer.lex(source, { gfm: true, breaks: true }), 0);
}

function blocksOf(tokens: Token[], depth: number): Block[] {
  return (tokens as MarkedToken[]).flatMap((token): Block[] => {
    switch (token.type) {
      case 'paragraph':
        return textBlocks('paragraph', token.tokens);
      case 'text':
        return textBlocks('li', token.tokens ?? [token]);
      case 'heading':
        return textBlocks(HEADINGS[token.depth - 1] ?? 'h6', token.tokens);
      case 'blockquote':
        if (depth >= MAX_DEPTH) return [asWritten(token)];
        return [{ type: 'quote', blocks: blocksOf(token.tokens, depth + 1) }];
      case 'list':
        return [depth >= MAX_DEPTH ? asWritten(token) : listOf(token, depth + 1)];
      case 'code':
        return [{ type: 'code', text: token.text }];
      case 'hr':
        return [{ type: 'rule' }];
      case 'table':
        return [tableOf(token)];
      case 'html':
        return [asWritten(token)];
      default:
        return [];
    }
  });
}

function asWritten({ raw }: Pick<Token, 'raw'>): Block {
  return { type: 'text', kind: 'paragraph', spans: [{ type: 'span', text: raw.trimEnd() }] };
}

function listOf({ items, ordered, start }: Tokens.List, depth: number): Block {
  const first = start === '' ? 1 : start;
  const markerOf = ({ task, checked }: Tokens.ListItem, position: number) => {
    if (task) return checked ? '☑' : '☐';
    return ordered ? `${first + position}.` : '•';
  };
  return {
    type: 'list',
    items: items.map((item, position) => ({
      marker: markerOf(item, position),
      blocks: blocksOf(item.tokens, depth),
    })),
  };
}

function tableOf({ header, rows, align }: Tokens.Table): Block {
  const spansOf = ({ tokens }: Tokens.TableCell) =>
    inlinesOf(tokens, {}).map(
      (inline): Span => (inline.type === 'span' ? inline : { type: 'span', text: inline.alt }),
    );
  return { type: 'table', align, rows: [header, ...rows].map((cells) => cells.map(spansOf)) };
}

/** A picture is a block of its own, between the text before and after it. */
function textBlocks(kind: TextKind, tokens: Token[]): Block[] {
  const blocks: Block[] = [];
  for (const inline of inlinesOf(tokens, {})) {
    const last = blocks.at(-1);
    if (inline.type === 'picture') {
      if (last?.type === 'text') dropTrailingBlanks(last.spans);
      blocks.push(inline);
    } else if (last?.type === 'text') {
      last.spans.push(inline);
    } else if (inline.text.trim() !== '') {
      blocks.push({ type: 'text', kind, spans: [{ ...inline, text: inline.text.trimStart() }] });
    }
  }
  return blocks;
}

function dropTrailingBlanks(spans: Span[]): void {
  while (spans.at(-1)?.text.trim() === '') spans.pop();
}

/** From another host it would tell the author who reads, and when: only its name is shown. */
const ownPicture = (address: string) => (isOwnMedia(address) ? address : '');

/** A link leads to the web or to a chat. Any other is text. */
function inlinesOf(tokens: Token[], marks: Marks): (Span | Picture)[] {
  const span = (text: string, more?: Marks): Span[] => [{ type: 'span', text, ...marks, ...more }];

  return (tokens as MarkedToken[]).flatMap((token): (Span | Picture)[] => {
    switch (token.type) {
      case 'strong':
      case 'em':
      case 'del':
        return inlinesOf(token.tokens, { ...marks, [token.type]: true });
      case 'link':
        return inlinesOf(
          token.tokens,
          isFollowedInText(token.href) ? { ...marks, href: token.href } : marks,
        );
      case 'image':
        return [
          { type: 'picture', uri: ownPicture(token.href), alt: token.text, href: marks.href },
        ];
      case 'codespan':
        return span(token.text, { code: true });
      case 'br':
        return span('\n');
      case 'text':
        return token.tokens ? inlinesOf(token.tokens, marks) : span(decodeEntities(token.text));
      case 'escape':
        return span(token.text);
      case 'checkbox':
        return [];
      default:
        return span(token.raw);
    }
  });
}
