/*
 * Runs the store's update flow inside a web page. A check compares the release named by the
 * backend with the version kept in storage and remembers a newer offer in memory; the consent
 * dialog shows that offer, and installing stores it and restarts the app. A check that found an
 * update therefore has to come before a start or a completion.
 */
import { element, openVendorDialog } from '@/platform/identity/vendorDialog';
import { restartApp } from '@/platform/lifecycle/restartApp';
import { fetchVendorDocument } from '@/platform/network/vendorDocument';
import { getItem, setItem } from '@/platform/storage/storage';
import type { InAppUpdates, InstallState } from './inAppUpdates';

const INSTALLED_KEY = 'store_stand_in_installed';

const listeners = new Set<(state: InstallState) => void>();
let offeredVersion = '';

/** The backend names the store's newest release. A page installs one by loading itself afresh. */
export const inAppUpdates: InAppUpdates = {
  async checkForUpdate() {
    const { version, priority } = (await fetchVendorDocument('store-release')) ?? {};
    // Any difference counts as new, without comparing which is higher: with "1.2.0" stored, both
    // "1.3.0" and "1.1.0" are offered. A missing document leaves the version undefined, so nothing
    // is offered.
    const isNew = typeof version === 'string' && version !== getItem(INSTALLED_KEY);
    if (isNew) offeredVersion = version;
    return {
      updateAvailability: isNew ? 'UPDATE_AVAILABLE' : 'UPDATE_NOT_AVAILABLE',
      updatePriority: Number(priority ?? 0),
      immediateAllowed: isNew,
      flexibleAllowed: isNew,
    };
  },

  async startImmediateUpdate() {
    if (await askForConsent('Mirelo restarts to install it.')) install();
  },

  async startFlexibleUpdate() {
    if (!(await askForConsent('You can go on while it downloads.'))) return;
    // Consent alone leads to this report, as the page has nothing to download beforehand.
    // Installing waits until completeFlexibleUpdate is called.
    for (const listener of listeners) listener({ installStatus: 'DOWNLOADED' });
  },

  completeFlexibleUpdate: async () => install(),

  onInstallState(listener) {
    listeners.add(listener);
    return () => listeners.delete(listener);
  },
};

function install(): void {
  // Has to be stored before the restart, or the next check would offer the same version again.
  setItem(INSTALLED_KEY, offeredVersion);
  restartApp();
}

function askForConsent(consequence: string): Promise<boolean> {
  return openVendorDialog({
    label: 'Update available',
    css: CSS,
    dismissed: false,
    content: (close) => [
      element('h2', {}, 'Update available'),
      element('p', {}, `Version ${offeredVersion} is ready. ${consequence}`),
      element(
        'footer',
        {},
        element('button', { onclick: () => close(false) }, 'No thanks'),
        element('button', { onclick: () => close(true) }, 'Update'),
      ),
    ],
  });
}

const CSS = `
  .vendor-dialog { margin-bottom: 0; }
  .vendor-dialog-panel { padding: 24px; border-radius: 16px 16px 0 0; background: #fff; }
  .vendor-dialog h2 { margin: 0; font: 500 20px/28px system-ui, sans-serif; }
  .vendor-dialog p { margin: 8px 0 24px; color: #5f6368; }
  .vendor-dialog footer { display: flex; gap: 12px; }
  .vendor-dialog footer button { flex: 1; height: 44px; border: 1px solid #dadce0;
    border-radius: 22px; color: #01714f; font-weight: 500; }
  .vendor-dialog footer button + button { border: 0; background: #01714f; color: #fff; }
`;
