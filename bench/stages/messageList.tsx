/*
 * Mounts the chat's message list for the bench within a theme and a native stack navigator.
 * `Stage` puts the colour mode into the theme store and its props into a context, from which
 * `Conversation`, rendered by the navigator, takes them and builds the list.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { createContext, useContext, useEffect, useRef } from 'react';
import { View } from 'react-native';
import type { InvertedListHandle } from '@/components/invertedList/invertedListTypes';
import { MessageList } from '@/screens/chat/list/MessageList';
import { type ChatFlags, defaultChatFlags } from '@/screens/chat/messages/chatFlags';
import type { ChatMessage } from '@/services/chat/chatMessage';
import { ChatThemeProvider } from '@/theme/ChatThemeProvider';
import { useTheme } from '@/theme/ThemeProvider';
import { useChatThemeStore } from '@/theme/themeStore';

export interface MessageListStageProps {
  /** Newest first, and not cut to a chat's length. */
  messages: ChatMessage[];
  /** Newer still. Given apart, they leave the other rows their identity. */
  arrived?: ChatMessage[];
  botType?: string;
  flags?: Partial<ChatFlags>;
  mode?: 'dark' | 'light';
  isTyping?: boolean;
  /** The row that is brought to the top of the list. */
  topIndex?: number;
}

/**
 * Made once for the module. Created during a render, it would be a new component type each time
 * and would mount the list anew.
 */
const Stack = createNativeStackNavigator();
/**
 * Carries props past the navigator: `Conversation` stays the same component, so new messages
 * update the mounted list.
 */
const PropsContext = createContext<MessageListStageProps>({ messages: [] });

export function Stage(props: MessageListStageProps) {
  const { mode = 'dark' } = props;
  useEffect(() => {
    useChatThemeStore.setState({ override: mode });
  }, [mode]);

  return (
    <PropsContext value={props}>
      <ChatThemeProvider>
        <NavigationContainer>
          <Stack.Navigator screenOptions={{ headerShown: false }}>
            <Stack.Screen name="Message" component={Conversation} />
          </Stack.Navigator>
        </NavigationContainer>
      </ChatThemeProvider>
    </PropsContext>
  );
}

function Conversation() {
  const { messages, arrived = [], botType, flags, isTyping, topIndex } = useContext(PropsContext);
  const list = useRef<InvertedListHandle>(null);
  useEffect(() => {
    // Compared with `undefined` because 0 is a valid row.
    if (topIndex === undefined) return;
    // The index counts `arrived` first: with two arrived messages, 5 means `messages[3]`. Only a
    // changed `topIndex` scrolls, not a new message.
    list.current?.scrollToIndex({ index: topIndex, viewPosition: 1, animated: false });
  }, [topIndex]);

  return (
    <View style={{ flex: 1, backgroundColor: useTheme().colors.background }}>
      <MessageList
        messages={[...arrived, ...messages]}
        flatListRef={list}
        bot={{ bot_type: botType }}
        chatFlags={{ ...defaultChatFlags, prettyFormat: true, ...flags }}
        isTyping={isTyping}
        showPlayGuideCard
      />
    </View>
  );
}
