/*
 * Forwards conversion events and the user id to the attribution vendor. Each function writes a
 * debug line, calls the vendor inside a try block and logs the outcome, so a failure stops here.
 * Only the two event functions depend on REGISTER_EVENTS; the user id is set and unset regardless
 * of it.
 */
import { REGISTER_EVENTS } from '@/config/buildConfig';
import { attribution } from '@/platform/analyticsVendors/attribution';
import { analyticsLogger, logger } from '@/platform/diagnostics/logger';

// Conversion events and the custom user id for the attribution vendor. None of these throws.

export function singularEvent(eventName: string): void {
  logger.log('[Singular Analytics DEV LOG]: event', eventName);
  if (!REGISTER_EVENTS) return;
  try {
    attribution.event(eventName);
    // Reached when the vendor call returned without throwing, which says nothing about delivery.
    analyticsLogger.log('Singular event fired: ', eventName);
  } catch (error) {
    analyticsLogger.error('Singular event failed: ', eventName, error);
  }
}

export function singularEventWithArgs(
  eventName: string,
  attributes: Record<string, unknown>,
): void {
  logger.log('[Singular Analytics DEV LOG]: event with args', eventName, attributes);
  if (!REGISTER_EVENTS) return;
  try {
    attribution.eventWithArgs(eventName, attributes);
    analyticsLogger.log('Singular event with args fired: ', eventName);
  } catch (error) {
    analyticsLogger.error('Singular event with args failed: ', eventName, error);
  }
}

export function singularSetCustomUserId(userId: string): void {
  logger.log('[Singular Analytics DEV LOG]: set custom user id', userId);
  try {
    // With events switched off this still reaches the vendor, unlike the two functions above.
    attribution.setCustomUserId(userId);
    analyticsLogger.log('Singular custom user id set: ', userId);
  } catch (error) {
    analyticsLogger.error('Singular set custom user id failed: ', userId, error);
  }
}

export function singularUnsetCustomUserId(): void {
  logger.log('[Singular Analytics DEV LOG]: unset custom user id');
  try {
    attribution.unsetCustomUserId();
    analyticsLogger.log('Singular custom user id unset');
  } catch (error) {
    analyticsLogger.error('Singular unset custom user id failed: ', error);
  }
}
