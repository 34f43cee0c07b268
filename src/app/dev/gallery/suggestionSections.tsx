/*
 * Steps the two kinds of story suggestions through loading, filled and gone, with the same data
 * for both. A press on the label, on a suggestion or on its edit control leads to the next step.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { Pressable } from '@/components/controls/Pressable';
import { Text } from '@/components/text/Text';
import type { StoryCard } from '@/screens/chat/replies/storySuggestionsStore';
import { StoryMessageSuggestions } from '@/screens/chat/suggestions/StoryMessageSuggestions';
import { StorySuggestions } from '@/screens/chat/suggestions/StorySuggestions';
import type { GallerySection } from './section';

export const suggestionSections: GallerySection[] = [
  { title: 'Inline suggestions', Content: Suggestions },
];

const CARDS: StoryCard[] = [
  {
    id: 'long',
    label: 'A',
    title: 'A title that goes on for much longer than the two lines which a card can give it',
    body: `*I draw breath.* "W${'e'.repeat(80)}ll."`,
  },
  { id: 'bare', label: 'B', title: 'A title without a body', body: '' },
];

const STEPS = [
  { name: 'Loading', suggestions: [], isLoading: true },
  { name: 'Fewer than the placeholders', suggestions: CARDS },
  { name: 'Gone', suggestions: [] },
] as const;

function Suggestions() {
  const [presses, setPresses] = useState(0);
  // The remainder runs from 0 to 2, so four presses give 1, the step with two cards for three
  // placeholder rows. The fallback is never reached and only settles the type. The name is split
  // off so that it is not passed on as a prop.
  const { name, ...step } = STEPS[presses % STEPS.length] ?? STEPS[0];
  const next = () => setPresses(presses + 1);

  return (
    <View style={{ alignSelf: 'stretch' }}>
      <Pressable onPress={next}>
        <Text>{name}: press for the next step</Text>
      </Pressable>
      <StorySuggestions {...step} onSelect={next} />
      <StoryMessageSuggestions
        {...step}
        heading="What do you say?"
        placeholderRowCount={3}
        onSelect={next}
        onEdit={next}
      />
    </View>
  );
}
