import type { SwipeableRowHandle } from '@/components/swipeableRow/SwipeableRow';

/** The rows that are mounted, by slug, so that at most one of them stands open. */
export class OpenRows {
  private readonly handles = new Map<string, SwipeableRowHandle>();

  register(slug: string, handle: SwipeableRowHandle | null): void {
    if (handle) this.handles.set(slug, handle);
    else this.handles.delete(slug);
  }

  close(slug: string): void {
    this.handles.get(slug)?.close();
  }

  closeAll(exceptSlug?: string): void {
    for (const [slug, handle] of this.handles) if (slug !== exceptSlug) handle.close();
  }
}
