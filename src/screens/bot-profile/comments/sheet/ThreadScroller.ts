import type { FlatList, View } from 'react-native';
import { measureInColumn } from '@/components/layout/measureInColumn';
import { Timer } from '@/platform/lifecycle/Timer';
import { answersTo, type CommentView, commentRowKey } from '../commentView';

const SECOND_TRY_MS = 100;

/**
 * Scrolls the sheet's list. A row that is drawn is measured: in a browser the list does not hear of
 * rows that a new comment or opened replies have moved.
 */
export class ThreadScroller {
  private list: FlatList<CommentView> | null = null;
  private start: View | null = null;
  private readonly rows = new Map<string, View | null>();
  private readonly secondTry = new Timer();

  onList = (list: FlatList<CommentView> | null): void => {
    this.list = list;
  };

  /** For a view at the very start of the list's content. */
  onStartView = (view: View | null): void => {
    this.start = view;
  };

  onRowView = (comment: CommentView, view: View | null) => {
    this.rows.set(commentRowKey(comment), view);
    return () => void this.rows.delete(commentRowKey(comment));
  };

  toTop(): void {
    this.toOffset(0);
  }

  /** Brings the comment to the top, if the list holds it. */
  async toComment(id: string): Promise<void> {
    const comments = Array.from(this.list?.props.data ?? []);
    const index = comments.findIndex((comment) => answersTo(comment, id));
    const comment = comments[index];
    if (!comment) return;
    const [row, start] = await Promise.all([
      measureInColumn(this.rows.get(commentRowKey(comment)) ?? null),
      measureInColumn(this.start),
    ]);
    if (row && start) this.toOffset(row.y - start.y);
    else this.list?.scrollToIndex({ index, animated: true });
  }

  /** Goes to where the row should be, and looks for it again once it is drawn. */
  onScrollToIndexFailed = (failure: { index: number; averageItemLength: number }): void => {
    const comment = this.list?.props.data?.[failure.index];
    this.toOffset(failure.averageItemLength * failure.index);
    if (comment) this.secondTry.start(SECOND_TRY_MS, () => void this.toComment(comment.id));
  };

  private toOffset(offset: number): void {
    this.list?.scrollToOffset({ offset, animated: true });
  }
}
