/** A count as a badge has room for it. */
export const formatUnreadCount = (count: number): string => (count > 99 ? '99+' : String(count));
