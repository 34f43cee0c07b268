/**
 * The shared key under which the user configuration is cached and refetched.
 */
export const USER_CONFIG_QUERY_KEY = ['user', 'config'] as const;
