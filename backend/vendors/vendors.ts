import { Hono } from 'hono';

/** What vendors would know. The app's stand-ins for them ask here, in a browser. */
export interface VendorOverrides {
  /** The advertisement that led to the installation. */
  install?: {
    facebookLink?: string;
    googleLink?: string;
    installReferrer?: string;
    /** Such as `campaign` and `network`. */
    attribution?: Record<string, unknown>;
    attributionLink?: string;
  };
  /** A release that the app store offers as an update; its priority runs from 0 to 5. */
  storeRelease?: { version: string; priority?: number };
}

export function vendorRoutes({ install = {}, storeRelease }: VendorOverrides): Hono {
  const app = new Hono();
  app.get('/v1/vendors/install/', (c) => c.json(install));
  app.get('/v1/vendors/store-release/', (c) => c.json(storeRelease ?? {}));
  return app;
}
