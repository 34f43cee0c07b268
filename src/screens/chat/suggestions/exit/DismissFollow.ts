import { Platform } from 'react-native';
import { Frame } from '@/platform/lifecycle/Frame';
import { useStorySuggestionsStore } from '@/screens/chat/replies/storySuggestionsStore';

/** On iOS a list does not come to rest at its end by itself when the suggestions are put away. */
export class DismissFollow {
  /** Null until an exit begins. Its later announcements change nothing. */
  private isFollowing: boolean | null = null;
  private readonly frame = new Frame();

  constructor(private readonly scrollToLatest: () => void) {}

  begin(isFollowing: boolean): void {
    if (Platform.OS !== 'ios' || this.isFollowing !== null) return;
    this.isFollowing = isFollowing;
  }

  cancel(): void {
    if (this.isFollowing) this.isFollowing = false;
    this.frame.cancel();
  }

  complete(): void {
    const { isFollowing } = this;
    this.isFollowing = null;
    if (!isFollowing) return;
    this.frame.request(() => {
      if (useStorySuggestionsStore.getState().dismissed) this.scrollToLatest();
    });
  }
}
