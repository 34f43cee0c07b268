/*
 * Runs the story player in a small navigator with three screens. The first offers a button for
 * each sample story and opens the player with that story's assets and a shared scene. The third
 * takes the place of the chat and prints what it was given in its route params. The screens pass
 * data to each other through these params alone.
 */
import { DarkTheme, NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/controls/Button';
import { Text } from '@/components/text/Text';
import { baseUrl } from '@/config/buildConfig';
import type { RootParams, ScreenProps } from '@/navigation/routes';
import { StoryFlowScreen } from '@/screens/discover/storyFlow/StoryFlowScreen';
import { spacing, theme } from '@/theme/theme';
import type { GallerySection } from './section';

export const storyFlowSections: GallerySection[] = [
  { title: 'Story flow', Content: StoryFlow, fills: true },
];

const MEDIA = `${baseUrl}/media`;
/**
 * Pictures carry no duration here, unlike the videos.
 */
const picture = (name: string) => ({ type: 'image', url: `${MEDIA}/pictures/${name}.webp` });
const video = { type: 'video', url: `${MEDIA}/reels/the-last-lighthouse/index.m3u8`, duration: 4 };

/**
 * The titles are the button labels and the React keys. In the second story a sound follows the
 * broken video, which shows whether the player gets past it; the last story has no assets at all.
 */
const STORIES = {
  'Pictures and a video': [picture('lighthouse-tall'), picture('aurora'), video],
  'A broken video and a sound': [
    { type: 'video', url: `${MEDIA}/missing.mp4`, duration: 2 },
    { type: 'audio', url: `${MEDIA}/sounds/lighthouse-narration.mp3` },
  ],
  'Nothing to play': [],
};

/**
 * These are the route params that the stories have in common; Choice adds the assets. Here sceneId
 * stands beside bot, while Arrival reads it from inside bot, so the two screens expect different
 * shapes.
 */
const SCENE = {
  bot: {
    slug: 'the-last-lighthouse',
    name: 'The Last Lighthouse',
    avatar: `${MEDIA}/characters/the-last-lighthouse.webp`,
  },
  sceneId: 1,
  scene: {
    description:
      'The storm has taken the radio and the last boat. Out at sea, something is sending your own signal back.',
  },
};

const Stack = createNativeStackNavigator<RootParams>();

/** No screen of the app opens the player, so it gets a small stack of its own here. */
function StoryFlow() {
  // React Navigation does not accept a container inside another one unless it is made independent,
  // so this section needs a place outside the app's own container. With documentTitle off, moving
  // between these screens leaves the title of the browser tab alone.
  return (
    <NavigationContainer theme={DarkTheme} documentTitle={{ enabled: false }}>
      <Stack.Navigator screenOptions={{ headerShown: false }}>
        <Stack.Screen name="Main" component={Choice} />
        <Stack.Screen name="StoryFlow" component={StoryFlowScreen} />
        <Stack.Screen name="Message" component={Arrival} />
      </Stack.Navigator>
    </NavigationContainer>
  );
}

function Choice({ navigation }: ScreenProps<'Main'>) {
  return (
    <View style={styles.page}>
      {Object.entries(STORIES).map(([title, assets]) => (
        <Button
          key={title}
          title={title}
          onPress={() => navigation.navigate('StoryFlow', { ...SCENE, assets })}
        />
      ))}
    </View>
  );
}

function Arrival({ navigation, route }: ScreenProps<'Message'>) {
  const { name, sceneId } = route.params.bot;
  return (
    <View style={styles.page}>
      <Text style={styles.text}>
        Here the chat with {name} opens, in scene {sceneId}.
      </Text>
      <Button title="Back" onPress={() => navigation.goBack()} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, gap: spacing.md, padding: spacing.md, backgroundColor: theme.colors.background },
  text: { color: theme.colors.text },
});
