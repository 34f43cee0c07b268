import { useImperativeHandle, useLayoutEffect, useState } from 'react';
import { BeforeCommit } from '@/components/lifecycle/BeforeCommit';
import { useLatest } from '@/components/lifecycle/useLatest';
import { BrowserHost } from './BrowserHost';
import type { HostProps } from './hostTypes';

const selectionHandoffVersion = 1;

export const supportsNativeReplyLayout: boolean = true;
export const supportsNativeSelectionHandoff: boolean = selectionHandoffVersion === 1;
/** Whatever else leaves, a browser's list keeps its place by itself. */
export const servesPicksOnly: boolean = true;

/** Holds the header's room, moves a picked card into its bubble, and reports the list's layout. */
export function InlineReplyLayoutHost({ ref, children, ...props }: HostProps) {
  const { transactionToken, targetOffset, style } = props;
  const latest = useLatest(props);
  const [host] = useState(() => new BrowserHost(latest));
  const isHolding = style !== undefined;
  useImperativeHandle(ref, () => host, [host]);

  useLayoutEffect(() => {
    if (transactionToken === undefined) return;
    return host.report(transactionToken, targetOffset, isHolding);
  }, [host, transactionToken, targetOffset, isHolding]);

  return (
    <div ref={(element) => host.attach(element)} style={{ position: 'relative', ...style }}>
      <BeforeCommit of={props} run={() => host.beforeChange()} />
      {children}
    </div>
  );
}
