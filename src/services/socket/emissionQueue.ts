export interface QueuedEmission {
  event: string;
  data: unknown;
  /** Hears that it has left, with the id of its admission when its answer is awaited. */
  onEmitted?: (admissionId?: number) => void;
  /** Hears that it will never leave. */
  onRejected?: (error: Error) => void;
  /** Its answer has to find its way back to the sender. A resend's answer already does. */
  tracksResponseAdmission?: boolean;
}

/** Emissions that wait for a usable connection; resends go before everything else. */
export class EmissionQueue {
  private priorityQueuedEmissions: QueuedEmission[] = [];
  private queuedEmissions: QueuedEmission[] = [];

  get length(): number {
    return this.priorityQueuedEmissions.length + this.queuedEmissions.length;
  }

  get first(): QueuedEmission | undefined {
    return this.priorityQueuedEmissions[0] ?? this.queuedEmissions[0];
  }

  add(emission: QueuedEmission): void {
    this.queuedEmissions.push(emission);
  }

  addPriority(emission: QueuedEmission): void {
    this.priorityQueuedEmissions.push(emission);
  }

  removeFirst(): void {
    if (this.priorityQueuedEmissions.length > 0) this.priorityQueuedEmissions.shift();
    else this.queuedEmissions.shift();
  }

  remove(isUnwanted: (emission: QueuedEmission) => boolean): void {
    const isWanted = (emission: QueuedEmission) => !isUnwanted(emission);
    this.priorityQueuedEmissions = this.priorityQueuedEmissions.filter(isWanted);
    this.queuedEmissions = this.queuedEmissions.filter(isWanted);
  }

  /** Empties the queue. */
  takeQueuedEmissions(): QueuedEmission[] {
    const taken = [...this.priorityQueuedEmissions, ...this.queuedEmissions];
    this.priorityQueuedEmissions = [];
    this.queuedEmissions = [];
    return taken;
  }
}
