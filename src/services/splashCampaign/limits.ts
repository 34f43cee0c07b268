/** How far the device's clock may be from the server's for a campaign to be planned. */
export const MAX_SPLASH_CLOCK_SKEW_MS = 48 * 60 * 60_000;
export const MAX_SPLASH_CAMPAIGN_IMAGES = 15;
export const MAX_SPLASH_ASSET_BYTES = 256_000;
/** Downloading stops once this much has landed. */
export const MAX_SPLASH_AGGREGATE_BYTES = 5 * 1024 * 1024;
