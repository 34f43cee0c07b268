import type { StreakItem } from '@/screens/home/streaks/api/streakRecords';

/** A row of the timeline with its neighbours, whose states colour its rail. */
export interface LinkedDay {
  id: string;
  item: StreakItem;
  above: StreakItem | undefined;
  below: StreakItem | undefined;
}

const linked = new WeakMap<StreakItem, LinkedDay>();

/** A day whose neighbours stay the same is the same record again, and is not drawn anew. */
export function linkDays(items: readonly StreakItem[]): LinkedDay[] {
  return items.map((item, index) => {
    const [above, below] = [items[index - 1], items[index + 1]];
    const last = linked.get(item);
    if (last && last.above === above && last.below === below) return last;
    const day = { id: item.id, item, above, below };
    linked.set(item, day);
    return day;
  });
}
