import { fetchVendorDocument } from '@/platform/network/vendorDocument';

/** What the vendors know of the advertisement that led to this installation. */
export interface InstallOrigin {
  facebookLink?: string;
  googleLink?: string;
  installReferrer?: string;
  attribution?: Record<string, unknown>;
  attributionLink?: string;
}

let asked: Promise<InstallOrigin | null> | null = null;

/** For the vendors' stand-ins in a browser, which share one answer. A failure is not remembered. */
export async function readInstallOrigin(): Promise<InstallOrigin> {
  asked ??= fetchVendorDocument('install');
  const origin = await asked;
  if (!origin) asked = null;
  return origin ?? {};
}
