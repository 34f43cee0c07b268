/** Names of the realtime events. The studio's own events stand with the studio. */
export const SOCKET_EVENTS = {
  sendMessage: 'chat:message',
  getMessageResponse: 'chat:response',
  globalMessageResponse: 'chat:globalResponse',
  generateReplies: 'chat:generateReplies',
  regenerateMessage: 'chat:regenerateMessage',
  readAloudMessage: 'chat:readAloudMessage',
  readAloudResponse: 'chat:readAloudResponse',
  chatReplyGenerationResponse: 'chat:replyGenerationResponse',
  chatBotTypingStart: 'chat:botTypingStart',
  chatBotTypingStop: 'chat:botTypingStop',
  dynamicEvent: 'global:event',
  clientEvents: 'client:events',
} as const;
