import { createContext } from 'react';
import { Dimensions, type HostInstance } from 'react-native';
import { measureInColumn } from '@/components/layout/measureInColumn';

/** Asks whether a reader has placed the list, so that nothing in their sight may move. */
export const SteadySightContext = createContext<() => boolean>(() => false);

export async function isInSight(view: HostInstance | null): Promise<boolean> {
  const place = await measureInColumn(view);
  return place !== null && place.y < Dimensions.get('window').height && place.y + place.height > 0;
}
