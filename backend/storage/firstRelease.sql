CREATE TABLE settings (name TEXT PRIMARY KEY, value TEXT NOT NULL) STRICT;
CREATE TABLE users (
  user_id INTEGER PRIMARY KEY AUTOINCREMENT,
  uid TEXT NOT NULL UNIQUE,
  name TEXT, email TEXT, phone TEXT, photo TEXT, avatar TEXT, bio TEXT, gender TEXT,
  age INTEGER,
  onboarding_completed INTEGER NOT NULL DEFAULT 0,
  signed_up_on TEXT NOT NULL
  ) STRICT;
CREATE TABLE deleted_users (uid TEXT PRIMARY KEY) STRICT;
CREATE TABLE files (
  key TEXT PRIMARY KEY,
  owner_id INTEGER NOT NULL,
  kind TEXT NOT NULL,
  content_type TEXT,
  content BLOB
  ) STRICT;
CREATE TABLE bots (
  id INTEGER PRIMARY KEY AUTOINCREMENT,
  slug TEXT NOT NULL UNIQUE,
  owner_id INTEGER NOT NULL,
  status TEXT NOT NULL, is_listed INTEGER NOT NULL,
  type TEXT NOT NULL, is_novel INTEGER NOT NULL,
  name TEXT NOT NULL, tagline TEXT NOT NULL, tags TEXT NOT NULL, opening TEXT NOT NULL,
  avatar TEXT, cover TEXT, dominant_color TEXT,
  plays INTEGER NOT NULL, messages INTEGER NOT NULL, likes INTEGER NOT NULL,
  created_on TEXT NOT NULL
  ) STRICT;
CREATE INDEX bots_of_owner ON bots (owner_id);
CREATE TABLE former_slugs (
  slug TEXT PRIMARY KEY,
  bot_id INTEGER NOT NULL REFERENCES bots (id) ON DELETE CASCADE
  ) STRICT;
CREATE INDEX former_slugs_of_bot ON former_slugs (bot_id);
CREATE TABLE identity_accounts (
  uid TEXT PRIMARY KEY,
  name TEXT, email TEXT UNIQUE, picture TEXT, phone_number TEXT UNIQUE,
  created_at INTEGER NOT NULL
  ) STRICT;
CREATE TABLE identity_refresh_tokens (
  token_hash TEXT PRIMARY KEY,
  uid TEXT NOT NULL REFERENCES identity_accounts (uid) ON DELETE CASCADE
  ) STRICT;
CREATE TABLE chats (
  id INTEGER PRIMARY KEY AUTOINCREMENT,
  user_id INTEGER NOT NULL REFERENCES users (user_id) ON DELETE CASCADE,
  bot_id INTEGER NOT NULL REFERENCES bots (id) ON DELETE CASCADE,
  scene_id TEXT, state TEXT NOT NULL,
  UNIQUE (user_id, bot_id)
  ) STRICT;
CREATE TABLE chat_turns (
  id INTEGER PRIMARY KEY AUTOINCREMENT,
  chat_id INTEGER NOT NULL REFERENCES chats (id) ON DELETE CASCADE,
  sent_by_user INTEGER NOT NULL, take INTEGER NOT NULL DEFAULT 0,
  input TEXT NOT NULL, state_before TEXT NOT NULL DEFAULT 'null'
  ) STRICT;
CREATE INDEX turns_of_chat ON chat_turns (chat_id, id, sent_by_user);
CREATE TABLE chat_messages (
  id INTEGER PRIMARY KEY AUTOINCREMENT,
  chat_id INTEGER NOT NULL,
  turn_id INTEGER NOT NULL REFERENCES chat_turns (id) ON DELETE CASCADE,
  sender TEXT NOT NULL, body TEXT NOT NULL, sent_at TEXT NOT NULL, file_key TEXT
  ) STRICT;
CREATE INDEX messages_of_chat ON chat_messages (chat_id, id);
CREATE INDEX messages_of_turn ON chat_messages (turn_id);
CREATE TABLE chat_languages (
  user_id INTEGER PRIMARY KEY, language TEXT NOT NULL
  ) STRICT;
CREATE TABLE story_notes (
  bot_id INTEGER PRIMARY KEY REFERENCES bots (id) ON DELETE CASCADE,
  description TEXT NOT NULL, language TEXT NOT NULL, target_gender TEXT NOT NULL,
  prompt TEXT NOT NULL, play_guide TEXT NOT NULL
  ) STRICT;
CREATE TABLE comments (
  id INTEGER PRIMARY KEY AUTOINCREMENT,
  bot_id INTEGER NOT NULL REFERENCES bots (id) ON DELETE CASCADE,
  parent_id INTEGER REFERENCES comments (id) ON DELETE CASCADE,
  author_id INTEGER REFERENCES users (user_id) ON DELETE CASCADE,
  text TEXT NOT NULL,
  is_reportable INTEGER NOT NULL,
  past_likes INTEGER NOT NULL,
  created_on TEXT NOT NULL
  ) STRICT;
CREATE INDEX comments_of_bot ON comments (bot_id, created_on);
CREATE INDEX replies_of_comment ON comments (parent_id, created_on);
CREATE TABLE comment_likes (
  comment_id INTEGER NOT NULL REFERENCES comments (id) ON DELETE CASCADE,
  user_id INTEGER NOT NULL REFERENCES users (user_id) ON DELETE CASCADE,
  PRIMARY KEY (comment_id, user_id)
  ) STRICT;
CREATE TABLE comment_reports (
  comment_id INTEGER NOT NULL REFERENCES comments (id) ON DELETE CASCADE,
  user_id INTEGER NOT NULL REFERENCES users (user_id) ON DELETE CASCADE,
  text TEXT NOT NULL,
  PRIMARY KEY (comment_id, user_id)
  ) STRICT;
CREATE TABLE streak_users (
  user_id INTEGER PRIMARY KEY,
  is_eligible INTEGER,
  days_ahead INTEGER NOT NULL DEFAULT 0,
  reminder_date INTEGER
  ) STRICT;
CREATE TABLE streak_days (
  user_id INTEGER NOT NULL,
  date INTEGER NOT NULL,
  messages INTEGER NOT NULL,
  is_claimed INTEGER NOT NULL DEFAULT 0,
  PRIMARY KEY (user_id, date)
  ) STRICT;
CREATE TABLE push_devices (
  push_token TEXT PRIMARY KEY,
  user_id INTEGER NOT NULL,
  app_instance_id TEXT,
  advertising_id TEXT,
  registered_at INTEGER NOT NULL
  ) STRICT;
CREATE TABLE push_messages (
  position INTEGER PRIMARY KEY AUTOINCREMENT,
  push_token TEXT NOT NULL,
  message TEXT NOT NULL
  ) STRICT;
CREATE INDEX push_messages_of_device ON push_messages (push_token, position);
CREATE TRIGGER push_messages_go_with_device AFTER DELETE ON push_devices
  BEGIN DELETE FROM push_messages WHERE push_token = OLD.push_token; END;
CREATE TABLE daily_checkins (
  user_id INTEGER PRIMARY KEY, day TEXT NOT NULL
  ) STRICT;
CREATE TABLE subscriptions (
  subscriber_id INTEGER NOT NULL REFERENCES users (user_id) ON DELETE CASCADE,
  creator_id INTEGER NOT NULL REFERENCES users (user_id) ON DELETE CASCADE,
  PRIMARY KEY (subscriber_id, creator_id)
  ) STRICT;
CREATE TABLE bot_reports (user_id INTEGER NOT NULL REFERENCES users (user_id) ON DELETE CASCADE,
  bot_id INTEGER NOT NULL REFERENCES bots (id) ON DELETE CASCADE,
  created_on TEXT NOT NULL, report_text TEXT, message_id TEXT) STRICT;
CREATE TABLE bot_ratings (
  user_id INTEGER NOT NULL REFERENCES users (user_id) ON DELETE CASCADE,
  bot_id INTEGER NOT NULL REFERENCES bots (id) ON DELETE CASCADE,
  created_on TEXT NOT NULL, rating INTEGER, selected_chip TEXT, message TEXT, event TEXT
  ) STRICT;
CREATE TABLE web_view_tokens (
  token_hash TEXT PRIMARY KEY,
  user_id INTEGER NOT NULL REFERENCES users (user_id) ON DELETE CASCADE,
  expires_at INTEGER NOT NULL
  ) STRICT;
CREATE TABLE client_events (
  user_id INTEGER NOT NULL,
  event_id TEXT NOT NULL,
  event_name TEXT NOT NULL,
  event_type TEXT NOT NULL,
  created_at INTEGER NOT NULL,
  context TEXT NOT NULL,
  properties TEXT NOT NULL,
  batch_id TEXT NOT NULL,
  deliveries INTEGER NOT NULL DEFAULT 1,
  PRIMARY KEY (user_id, event_id)
  ) STRICT;
CREATE TABLE fired_events (
  user_id INTEGER NOT NULL,
  event TEXT NOT NULL,
  PRIMARY KEY (user_id, event)
  ) STRICT;
