import { useFocusEffect } from '@react-navigation/native';
import { useLatest } from '@/components/lifecycle/useLatest';
import { onBackPress } from '@/platform/input/backPress';

interface Inputs {
  handleBack(): void;
  showFullScreenVideo: boolean;
  handleCloseFullScreenVideo(): void;
  areSuggestionsVisible: boolean;
  /** The suggestions stand in place of the text field, and cannot be closed. */
  isSmartReplyMode: boolean;
  /** The composer closes its suggestions whenever this count grows. */
  setShouldCloseSuggestions(update: (count: number) => number): void;
  isKaraokeTileDismissibleOnBack?: boolean;
  dismissKaraokeFromTile?(): void;
}

/** In a screen of messages, back closes what lies over them before it leaves. */
export function useMessageScreenBackHandler(inputs: Inputs): void {
  const inputsRef = useLatest(inputs);
  useFocusEffect(() =>
    onBackPress(() => {
      stepBack(inputsRef.current);
      return true;
    }),
  );
}

function stepBack(screen: Inputs): void {
  if (screen.isKaraokeTileDismissibleOnBack && screen.dismissKaraokeFromTile) {
    screen.dismissKaraokeFromTile();
  } else if (screen.showFullScreenVideo) {
    screen.handleCloseFullScreenVideo();
  } else if (screen.areSuggestionsVisible && !screen.isSmartReplyMode) {
    screen.setShouldCloseSuggestions((count) => count + 1);
  } else {
    screen.handleBack();
  }
}
