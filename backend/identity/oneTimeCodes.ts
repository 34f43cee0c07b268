/*
 * Issues four-digit codes per phone number and limits how often they can be guessed, all in one
 * in-memory map. Both create and redeem go through recordOf, which drops stale records and refuses
 * a number that has used up its attempts. A failed redeem writes the count that the next call of
 * either method meets.
 */
import { randomInt } from 'node:crypto';
import { ApiError } from '../http/errors';

const CODE_LIFETIME_MS = 5 * 60_000;
const MAX_WRONG_ATTEMPTS = 5;
const ATTEMPTS_FORGOTTEN_AFTER_MS = 10 * 60_000;

interface PhoneRecord {
  code: string | null;
  codeExpiresAt: number;
  /** Wrong attempts outlive a resend: a new code is no new set of guesses. */
  wrongAttempts: number;
  attemptsForgottenAt: number;
}

export interface OneTimeCodes {
  /** A new code for this number; it replaces the one before. */
  create(phoneNumber: string): string;
  /** Uses the code up; throws when it is not the one that was sent. */
  redeem(phoneNumber: string, code: string): void;
}

export function createOneTimeCodes(now: () => number = Date.now): OneTimeCodes {
  const records = new Map<string, PhoneRecord>();

  function recordOf(phoneNumber: string): PhoneRecord {
    for (const [number, { codeExpiresAt, attemptsForgottenAt }] of records) {
      if (Math.max(codeExpiresAt, attemptsForgottenAt) <= now()) records.delete(number);
    }
    const record = records.get(phoneNumber);
    if (record && record.attemptsForgottenAt > now()) {
      // Five wrong codes block create as well as redeem, until ten minutes after the fifth.
      if (record.wrongAttempts >= MAX_WRONG_ATTEMPTS) throw tooManyAttempts();
      return record;
    }
    // The count starts again, but an unexpired code stays. After a wrong attempt at minute 0 and a
    // new code at minute 9, the count lapses at minute 10 while the code works until minute 14.
    return {
      code: record?.code ?? null,
      codeExpiresAt: record?.codeExpiresAt ?? 0,
      wrongAttempts: 0,
      attemptsForgottenAt: 0,
    };
  }

  return {
    create(phoneNumber) {
      const record = recordOf(phoneNumber);
      const code = String(randomInt(10_000)).padStart(4, '0');
      records.set(phoneNumber, { ...record, code, codeExpiresAt: now() + CODE_LIFETIME_MS });
      return code;
    },

    redeem(phoneNumber, code) {
      const record = recordOf(phoneNumber);
      if (record.code === code && record.codeExpiresAt > now()) {
        records.delete(phoneNumber);
        return;
      }
      // The code is kept, so the right one still works after a typing error.
      records.set(phoneNumber, {
        ...record,
        wrongAttempts: record.wrongAttempts + 1,
        attemptsForgottenAt: now() + ATTEMPTS_FORGOTTEN_AFTER_MS,
      });
      throw new ApiError(400, 'INVALID_OTP', 'This code is wrong or has expired.');
    },
  };
}

function tooManyAttempts(): ApiError {
  return new ApiError(429, 'TOO_MANY_ATTEMPTS', 'Too many attempts. Please try again later.');
}
