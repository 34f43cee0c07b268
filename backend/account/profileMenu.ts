/*
 * Chooses by email address between two documents: menu rows for the staff account, or questions
 * with answers for other users. The rows share the shape that `action` gives them, and `page` adds
 * a link on this server. Each document leaves the other's key out altogether instead of sending it
 * empty.
 */
import { SAMPLE_ACCOUNTS } from '../content/sampleAccounts';
import type { User } from '../users/users';

/** The staff account gets its menu from here and its questions from the app; others the reverse. */
export function profileMenuDocument(user: User, origin: string) {
  const isStaff = user.email === SAMPLE_ACCOUNTS.staff.identity.email;
  return isStaff ? { profile_settings: staffRows(origin) } : { faqs: FAQS };
}

/** The app knows what its own ids do, and adds "debug" and "logout". */
function staffRows(origin: string) {
  // `icon` is either the name of an icon, such as 'history', or the full address of an image.
  const action = (id: string, label: string, icon: string) => ({ id, type: 'action', label, icon });
  // Spreads `action` first so that its own `type` replaces the one from there. `path` needs its
  // leading slash, because it is joined straight to the origin.
  const page = (id: string, label: string, icon: string, path: string) => ({
    ...action(id, label, icon),
    type: 'navigate',
    link: origin + path,
  });
  return [
    action('edit_profile', 'My Details', 'pencil-outline'),
    action('message_history', 'Message History', 'history'),
    action('studio', 'Web Studio', 'palette-outline'),
    page('about', 'About Mirelo', `${origin}/media/icons/spark.svg`, '/about?useDarkTheme=true'),
    page('contact', 'Contact', `${origin}/media/icons/chat.svg`, '/contact?useDarkTheme=true'),
    {
      ...page('site', 'Terms in the Browser', 'open-in-new', '/terms-of-service'),
      open_external: true,
    },
    action('faq', 'FAQ', 'chat-question-outline'),
    action('support', 'Support', 'headset'),
    action('account_settings', 'Account setting', 'cog-outline'),
  ];
}

/**
 * May stand below its use, since it is read only when a request comes, after the module has
 * loaded.
 */
const FAQS = [
  {
    question: 'Are the characters real people?',
    answer: 'No. People write them and an AI plays them, so everything they say is made up.',
  },
  {
    question: 'Can I start a story again?',
    answer: 'Yes. Open the menu of its chat and choose Replay.',
  },
  {
    question: 'Can I write a story of my own?',
    answer: 'Yes, in the studio. It stays a draft that only you can see until you publish it.',
  },
  {
    question: 'How do I erase my chats?',
    answer:
      'Delete a single chat from its menu, or all of them with Erase All Data in your account settings.',
  },
];
