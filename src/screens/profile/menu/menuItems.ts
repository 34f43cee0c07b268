import { type GlyphName, isGlyphName } from '@/assets/icons/glyphs';
import { isHttpUrl, openLink } from '@/components/webView/openLink';
import { APP_LINKS } from '@/config/links';
import type { ProfileSettingItem } from '@/services/userConfig/profileSettings';
import type { UserConfig } from '@/services/userConfig/userConfigSchema';
import { MENU_ROW_DRAWINGS, type RowDrawing } from './rowDrawings';
import { isStaffUser, resolveProfileSettings } from './settingsRows';
import { handleSharePlayStore } from './shareApp';

export interface MenuEntry {
  id: string;
  icon: GlyphName;
  /** Replaces whatever icon the row names. */
  iconComponent?: RowDrawing;
  iconUrl?: string;
  label: string;
  onPress: () => void;
  isLogout: boolean;
}

/** What rows can ask of the screen. */
export interface MenuActions {
  show(sheet: 'support' | 'group' | 'logout'): void;
  openScreen(screen: 'FAQ' | 'Debug'): void;
  openSettingLink(row: ProfileSettingItem): void;
}

interface Handler {
  onPress: () => void;
  isHidden?: boolean;
  label?: string | null;
}

export function menuItemsOf(config: UserConfig | null, actions: MenuActions): MenuEntry[] {
  // The server describes every device as an Android one.
  return resolveProfileSettings(config?.profile_settings, 'android', config).flatMap((row) => {
    const handler = handlerOf(row, config, actions);
    if (!handler || handler.isHidden) return [];
    const iconComponent = MENU_ROW_DRAWINGS.get(row.id);
    return {
      id: row.id,
      icon: isGlyphName(row.icon) ? row.icon : 'link-variant',
      iconComponent,
      iconUrl: !iconComponent && isHttpUrl(row.icon) ? row.icon : undefined,
      label: handler.label ?? row.label,
      onPress: handler.onPress,
      isLogout: row.id === 'logout',
    };
  });
}

/** An id that is known here decides alone, whatever type and link its row has. */
function handlerOf(
  row: ProfileSettingItem,
  config: UserConfig | null,
  { show, openScreen, openSettingLink }: MenuActions,
): Handler | null {
  const { join_group: group, whatsapp, share_text: shareText } = config?.support ?? {};
  switch (row.id) {
    case 'join_group':
      return {
        onPress: () => show('group'),
        isHidden: !group?.option_label,
        label: group?.option_label,
      };
    case 'rate_app':
      return { onPress: () => openLink(APP_LINKS.PLAY_STORE) };
    case 'support':
      return { onPress: () => show('support') };
    case 'faq':
      return { onPress: () => openScreen('FAQ') };
    case 'share_app':
      return { onPress: () => handleSharePlayStore(shareText) };
    case 'whatsapp_support':
      return { onPress: () => openLink(whatsapp), isHidden: !whatsapp };
    case 'studio':
      return { onPress: () => openSettingLink(row), isHidden: !isStaffUser(config) };
    case 'debug':
      return { onPress: () => openScreen('Debug'), isHidden: !isStaffUser(config) };
    case 'logout':
      return { onPress: () => show('logout') };
    default:
      return row.type === 'navigate' ? { onPress: () => openSettingLink(row) } : null;
  }
}
