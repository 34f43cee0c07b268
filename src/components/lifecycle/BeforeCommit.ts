import { Component } from 'react';

interface BeforeCommitProps {
  of: unknown;
  run: (() => void) | undefined;
}

/** Runs when `of` has changed and the page does not show it yet. No hook comes at that moment. */
export class BeforeCommit extends Component<BeforeCommitProps> {
  override getSnapshotBeforeUpdate(before: BeforeCommitProps): null {
    if (before.of !== this.props.of) this.props.run?.();
    return null;
  }

  override componentDidUpdate(): void {
    // React asks for it beside the method above.
  }

  override render(): null {
    return null;
  }
}
