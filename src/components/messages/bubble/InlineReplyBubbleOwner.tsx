/*
 * Gives a bubble native ids by which other code can find it, adding a wrapper only when enabled.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

export const replyOwnerNativeId = (id: string) => `inline-reply-owner-${id}`;
export const replyBubbleNativeId = (id: string) => `inline-reply-bubble-${id}`;

interface InlineReplyBubbleOwnerProps {
  enabled?: boolean;
  id: string;
  children: ReactNode;
}

/** Marks the bubble onto which a picked suggestion is moved. */
export function InlineReplyBubbleOwner({ enabled, id, children }: InlineReplyBubbleOwnerProps) {
  if (!enabled) return children;
  // Android may flatten a view that only holds children; collapsable set to false keeps it, and
  // its id, in the native tree.
  return (
    <View nativeID={replyOwnerNativeId(id)} collapsable={false}>
      {children}
    </View>
  );
}
