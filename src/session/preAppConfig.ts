import { create } from 'zustand';
import { logger } from '@/platform/diagnostics/logger';
import { getItem, MMKV_KEYS, setItem } from '@/platform/storage/storage';
import { apiFetch } from '@/services/api/apiFetch';
import { isRecord } from '@/values/records';
import { LOGIN_METHODS, type LoginMethod } from './lastLoginMethod';

/** No other country was this far from UTC in the year 2000; Sri Lanka has joined since. */
const INDIAN_OFFSET_MINUTES = -330;

export interface LoginOption {
  type: LoginMethod;
  /** The method to put first; the first option with true counts. */
  is_primary: boolean;
  /** A promotion above the primary method. */
  badge?: { label?: string };
}

/** What the server decides about the app before anybody signs in. */
export interface PreAppConfig {
  login_options: LoginOption[];
  /** Country codes to list first in the phone number's country choice. */
  phone_country_suggestions: string[];
}

interface PreAppConfigState {
  config: PreAppConfig;
  primaryLoginOption: LoginOption | null;
  suggestedCountryCodes: string[];
  isLoading: boolean;
  /** Why the last fetch failed. */
  error: string | null;
  /** Never rejects: without an answer the stored or the built-in configuration stays in force. */
  fetchConfig(): Promise<void>;
}

export const preAppConfigService = {
  async getPreAppConfig(): Promise<unknown> {
    logger.log('[PreAppConfig] Fetching pre-app configuration');
    try {
      const reply = await apiFetch('/v1/config/pre-app/', { method: 'GET' }, { auth: false });
      logger.log('[PreAppConfig] Configuration received');
      return reply;
    } catch (error) {
      logger.error('[PreAppConfig] Error fetching configuration:', error);
      throw error;
    }
  },
};

const defaultConfig: PreAppConfig = {
  login_options: isLikelyIndiaTimezone()
    ? [
        { type: 'phone', is_primary: true },
        { type: 'google', is_primary: false },
      ]
    : [{ type: 'google', is_primary: true }],
  phone_country_suggestions: [],
};

const configAtStart = readStoredConfig();

/** Whether an earlier run had stored a valid configuration. */
export const hasConfirmedPreAppConfig = configAtStart !== null;

export const usePreAppConfigStore = create<PreAppConfigState>((set) => ({
  ...inForce(configAtStart ?? defaultConfig),
  isLoading: false,
  error: null,

  async fetchConfig() {
    set({ isLoading: true, error: null });
    try {
      const reply = await preAppConfigService.getPreAppConfig();
      const config = readConfig(reply);
      if (!config) throw new Error('The pre-app configuration offers no known way to sign in');
      storeReply(reply);
      set({ ...inForce(config), isLoading: false });
      logger.log('[PreAppConfigStore] Config initialized');
    } catch (error) {
      logger.error('[PreAppConfigStore] Error fetching config:', error);
      set({
        ...inForce(readStoredConfig() ?? defaultConfig),
        isLoading: false,
        error: (error instanceof Error && error.message) || 'Unknown error',
      });
    }
  },
}));

let atFirst: Promise<void> | undefined;

/** The fetch that all steps of one start share. */
export function configAtFirst(): Promise<void> {
  atFirst ??= usePreAppConfigStore.getState().fetchConfig();
  return atFirst;
}

/** By the clock alone: the locale data behind a time zone's name would hold up the app's start. */
export function isLikelyIndiaTimezone(): boolean {
  return new Date(2000, 0).getTimezoneOffset() === INDIAN_OFFSET_MINUTES;
}

function inForce(config: PreAppConfig) {
  return {
    config,
    primaryLoginOption: config.login_options.find((option) => option.is_primary) ?? null,
    suggestedCountryCodes: config.phone_country_suggestions,
  };
}

function storeReply(reply: unknown): void {
  try {
    setItem(MMKV_KEYS.PRE_APP_CONFIG, JSON.stringify(reply));
  } catch (error) {
    logger.error('[PreAppConfigStore] Failed to persist config:', error);
  }
}

function readStoredConfig(): PreAppConfig | null {
  try {
    const stored = JSON.parse(getItem(MMKV_KEYS.PRE_APP_CONFIG) ?? 'null');
    return Array.isArray(stored?.phone_country_suggestions) ? readConfig(stored) : null;
  } catch {
    return null;
  }
}

/** Leaves out the ways to sign in that this version does not know; null when none is left. */
function readConfig(document: unknown): PreAppConfig | null {
  if (!isRecord(document) || !Array.isArray(document.login_options)) return null;
  const login_options = document.login_options.flatMap(readLoginOption);
  if (login_options.length === 0) return null;
  const suggestions = document.phone_country_suggestions;
  return {
    ...document,
    login_options,
    phone_country_suggestions: Array.isArray(suggestions) ? suggestions : [],
  };
}

function readLoginOption(value: unknown): LoginOption[] {
  if (!isRecord(value)) return [];
  const type = LOGIN_METHODS.find((method) => method === value.type);
  return type ? [{ ...value, type, is_primary: value.is_primary === true }] : [];
}
