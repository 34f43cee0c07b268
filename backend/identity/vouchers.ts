/*
 * Keeps values in memory under random tokens, so vouchers end with the process.
 */
import { randomBytes } from 'node:crypto';

const LIFETIME_MS = 5 * 60_000;

/** Random tokens that stand for a value, once and for a few minutes. */
export interface Vouchers<T> {
  issue(value: T): string;
  redeem(token: unknown): T | null;
}

export function createVouchers<T>(): Vouchers<T> {
  const vouchers = new Map<string, { value: T; expiresAt: number }>();

  return {
    issue(value) {
      // Vouchers that nobody redeems would otherwise stay in the map for good.
      for (const [token, { expiresAt }] of vouchers) {
        if (expiresAt <= Date.now()) vouchers.delete(token);
      }
      const token = randomToken();
      vouchers.set(token, { value, expiresAt: Date.now() + LIFETIME_MS });
      return token;
    },

    redeem(token) {
      if (typeof token !== 'string') return null;
      const voucher = vouchers.get(token);
      // Deleted before the expiry check, so the first use spends a token, even when it comes too
      // late.
      vouchers.delete(token);
      return voucher && voucher.expiresAt > Date.now() ? voucher.value : null;
    },
  };
}

export function randomToken(): string {
  return randomBytes(24).toString('base64url');
}
