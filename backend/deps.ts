import type { MiddlewareHandler } from 'hono';
import type { Catalogue } from './bots/catalogue';
import type { ChatStore } from './chat/chatStore';
import type { HelpFor } from './chat/helplines';
import type { ScriptFor } from './chat/scriptFor';
import type { CommentStore } from './comments/commentStore';
import type { Accounts } from './identity/identityAccounts';
import type { Tokens } from './identity/tokens';
import type { PushMessages } from './notifications/pushMessages';
import type { Realtime } from './realtime/realtime';
import type { Database } from './storage/database';
import type { FileStore } from './storage/fileStore';
import type { StreakStore } from './streaks/streakStore';
import type { ChatLanguages } from './users/chatLanguages';
import type { User, Users } from './users/users';

/** What every area of the backend is built on. */
export interface BackendDeps {
  database: Database;
  tokens: Tokens;
  accounts: Accounts;
  users: Users;
  bots: Catalogue;
  files: FileStore;
  chats: ChatStore;
  chatLanguages: ChatLanguages;
  helpFor: HelpFor;
  scriptFor: ScriptFor;
  comments: CommentStore;
  streaks: StreakStore;
  /** Lets only signed-in calls through; handlers then find the caller with `c.get('user')`. */
  requireUser: MiddlewareHandler<SignedIn>;
  realtime: Realtime;
  pushMessages: PushMessages;
  /** Writes one line where the server runs. Never hand it a token or a whole phone number. */
  log(line: string): void;
}

export interface SignedIn {
  Variables: { user: User };
}
