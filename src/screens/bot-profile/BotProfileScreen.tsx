import type { ScreenProps } from '@/navigation/routes';
import { ChallengerProfileScreen } from './challenger/ChallengerProfileScreen';
import { readOpenedBot } from './data/openedBot';
import { BotProfileScreenInner } from './page/BotProfileScreenInner';

/** What a user sees of a bot before the chat. A link to another bot gets a fresh page. */
export function BotProfileScreen({ route: { params } }: ScreenProps<'BotProfile'>) {
  const bot = readOpenedBot(params?.bot);
  const Screen = bot.bot_type === 'challenger' ? ChallengerProfileScreen : BotProfileScreenInner;
  return <Screen key={bot.slug} bot={bot} source={params?.source} />;
}
