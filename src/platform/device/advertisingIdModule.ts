import { getAdvertisingId } from 'expo-tracking-transparency';

export interface AdvertisingIdModule {
  getAdvertisingId(): Promise<string | null>;
}

/** What a phone answers when its user does not want to be tracked. */
const LIMITED_ID = '00000000-0000-0000-0000-000000000000';

export const advertisingIdModule: AdvertisingIdModule | undefined = {
  async getAdvertisingId() {
    const id = getAdvertisingId();
    return id === LIMITED_ID ? null : id;
  },
};
