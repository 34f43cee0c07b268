import { createHash } from 'node:crypto';
import type { Line, Say, Variants } from '../../content/scripts/format/lines';
import type { Passage } from '../../content/scripts/format/script';
import type { CareWords } from '../../content/scripts/languages/phrasebook';
import { ENGLISH_CARE } from '../../content/scripts/shared/care';
import type { ChatState } from './state';

const TURNS_WITHOUT_REPEAT = 10;

export const linesOf = (say: Say): readonly Line[] => (isSeveral(say) ? say : [say]);
export const textOf = (line: Line) => (typeof line === 'string' ? line : (line.content ?? ''));

/** Chooses and collects the lines of one answer. The turn's number and the take do the choosing. */
export class Speaker {
  readonly lines: Line[] = [];
  private readonly marks: string[] = [];

  /** `take` counts how often this turn was regenerated. */
  constructor(
    private readonly state: ChatState,
    readonly take: number,
    /** How it speaks of grave things. */
    readonly care: CareWords = ENGLISH_CARE,
    /** Where several share their lines, each begins with another one. */
    private readonly first = 0,
  ) {}

  /** A variant that was not said lately, from the first pool that has one. */
  fresh(...pools: Variants[]): Say | null {
    const heard = new Set([...this.state.said.flat(), ...this.marks]);
    const isFresh = (say: Say) => !linesOf(say).some((line) => heard.has(markOf(line)));
    const left = pools.map((pool) => pool.filter(isFresh)).filter(({ length }) => length > 0);
    const [first = [], second = []] = left;
    // A regenerated answer must differ, even where a pool has only one variant left.
    const variants = first.length === 1 && this.take % 2 === 1 && second[0] ? second : first;
    return this.oneOf(variants);
  }

  /** For where silence would be worse than a repeat. */
  any(...pools: Variants[]): Say | null {
    const all = pools.flat();
    return this.fresh(...pools) ?? this.oneOf(all);
  }

  private oneOf(variants: Variants): Say | null {
    return variants[(this.first + this.state.turn + this.take) % variants.length] ?? null;
  }

  wordingOf({ say, retold = [] }: Passage, timesTold = 0): Say {
    return [say, ...retold][(timesTold + this.take) % (retold.length + 1)] ?? say;
  }

  /** "{thing}" and its like become what `filled` holds for them, and "{Thing}" begins a sentence. */
  say(say: Say | null, filled: Readonly<Record<string, string>> = {}): void {
    for (const line of linesOf(say ?? [])) {
      this.marks.push(markOf(line));
      const content = textOf(line)
        .replace(/\{Thing\}/g, capitalised(filled.thing ?? ''))
        .replace(/\{(\w+)\}/g, (whole, key) => filled[key] ?? whole);
      if (typeof line === 'string') this.lines.push(content);
      else this.lines.push(line.content ? { ...line, content } : line);
    }
  }

  get said(): ChatState['said'] {
    return [...this.state.said, this.marks].slice(-TURNS_WITHOUT_REPEAT);
  }
}

const capitalised = (text: string) => text.charAt(0).toUpperCase() + text.slice(1);

const isSeveral = (say: Say): say is readonly Line[] => Array.isArray(say);

function markOf(line: Line): string {
  return createHash('sha1')
    .update(textOf(line) || JSON.stringify(line))
    .digest('base64url')
    .slice(0, 7);
}
