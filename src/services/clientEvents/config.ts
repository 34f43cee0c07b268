const config = {
  /** Most events in one batch, before failures halve it. */
  maxBatchEvents: 50,
  /** Estimated size of one batch. */
  maxBatchBytes: 65_536,
  flushIntervalMs: 15_000,
  /** Due rows at which a recorded event triggers a flush. */
  flushOnCount: 20,
  priorityFlushDelayMs: 500,
  /** How long an emission waits for its acknowledgement; a lease lasts twice this. */
  ackTimeoutMs: 10_000,
  backoffBaseMs: 1_000,
  backoffMaxMs: 300_000,
  /** Relative spread of a retry delay, up or down. */
  backoffJitter: 0.2,
  maxQueuedEvents: 5_000,
  /** Context and properties of one row. */
  maxRowBytes: 16_384,
  /** "none" counts an emission as delivered without an acknowledgement. */
  ackMode: 'ack' as 'ack' | 'none',
  logoutFlushTimeoutMs: 2_000,
};

export type ClientEventsConfig = Readonly<typeof config>;

export const getClientEventsConfig = (): ClientEventsConfig => config;
