/** Runs the jobs of one key one after another, and those of different keys side by side. */
export class Queues {
  private readonly tails = new Map<string, Promise<void>>();

  constructor(private readonly onFailure: (error: unknown) => void) {}

  add(key: string, job: () => unknown): void {
    const tail: Promise<void> = (this.tails.get(key) ?? Promise.resolve())
      .then(job)
      .catch(this.onFailure)
      .then(() => {
        if (this.tails.get(key) === tail) this.tails.delete(key);
      });
    this.tails.set(key, tail);
  }

  isBusy(key: string): boolean {
    return this.tails.has(key);
  }

  async idle(key: string): Promise<void> {
    while (this.isBusy(key)) await this.tails.get(key);
  }
}
