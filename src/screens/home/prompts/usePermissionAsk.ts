import { useFocusEffect } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { PermissionAsk } from './PermissionAsk';

/** Asks for notifications once the feed has something to show behind the question. */
export function usePermissionAsk(hasTabs: boolean): void {
  const [ask] = useState(() => new PermissionAsk());
  useEffect(() => (hasTabs ? ask.arm() : undefined), [hasTabs, ask]);
  useEffect(() => () => ask.close(), [ask]);
  useFocusEffect(() => {
    void ask.checkOnFocus();
  });
}
