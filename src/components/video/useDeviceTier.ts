import { useEffect, useState } from 'react';
import { type DeviceTier, getDeviceTier } from '@/services/deviceTier';

/** The device counts as an average one until its tier is known. */
export function useDeviceTier(): DeviceTier {
  const [tier, setTier] = useState<DeviceTier>('mid');
  useEffect(() => {
    void getDeviceTier().then(setTier);
  }, []);
  return tier;
}
