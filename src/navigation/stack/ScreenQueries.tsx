/*
 * Gives the screen below it a query client derived from the surrounding one and tied to this
 * screen's focus. Each focus event then asks the surrounding client for its lost queries.
 */
import { type NavigationProp, useNavigation } from '@react-navigation/native';
import { QueryClientContext } from '@tanstack/react-query';
import { type ReactNode, use, useEffect, useState } from 'react';
import { askForLostQueries, clientOfView } from '@/services/lostQueries';
import type { RootParams } from '../routes';

/** What a screen could not load is asked for only while the screen is in front. */
export function ScreenQueries({ children }: { children: ReactNode }) {
  const client = use(QueryClientContext);
  const navigation = useNavigation<NavigationProp<RootParams>>();
  // The initializer runs once per mount, so rerenders keep handing down the same client.
  const [ownClient] = useState(() => client && clientOfView(client, navigation.isFocused));
  useEffect(
    () => navigation.addListener('focus', () => client && askForLostQueries(client)),
    [navigation, client],
  );
  return <QueryClientContext value={ownClient}>{children}</QueryClientContext>;
}
