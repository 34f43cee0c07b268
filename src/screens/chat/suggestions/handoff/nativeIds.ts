/** The host finds the picked card, and the row that it becomes, by these ids. */
export const suggestionOwnerNativeId = (id: string) => `inline-reply-source-owner-${id}`;
export const suggestionNativeId = (id: string) => `inline-reply-source-${id}`;
export const messageNativeId = (id: string) => `chat-message-${id}`;
