/*
 * Decides what the menu of a row offers, which is one action or none. The target tells comments
 * from replies and carries the ids, and the handlers tell what the screen can do. The ids are
 * bound into onPress here, so the card can run an action without knowing its target.
 */
import type { CommentView, ReplyView } from '../commentView';

export type MenuTarget =
  { type: 'comment'; comment: CommentView } | { type: 'reply'; parentId: string; reply: ReplyView };

export interface MenuAction {
  key: 'delete' | 'report';
  label: string;
  destructive: boolean;
  onPress: () => void;
}

/**
 * A handler left out removes its action from the menu.
 */
export interface MenuHandlers {
  onDeleteComment?: (commentId: string) => void;
  onDeleteReply?: (parentId: string, replyId: string) => void;
  onReportComment?: (commentId: string, text: string) => void;
  onReportReply?: (parentId: string, replyId: string, text: string) => void;
}

/** Own rows can be deleted, those of others reported where the server allows it. */
export function menuActionsFor(target: MenuTarget, handlers: MenuHandlers): MenuAction[] {
  const { isOwner, canReport } = target.type === 'comment' ? target.comment : target.reply;
  // Returns even when no delete handler is given, so an own row is never offered for reporting.
  if (isOwner) return offer('delete', 'Delete', deleteTarget(target, handlers));
  return canReport ? offer('report', 'Report', reportTarget(target, handlers)) : [];
}

function offer(key: MenuAction['key'], label: string, onPress?: () => void): MenuAction[] {
  return onPress ? [{ key, label, destructive: true, onPress }] : [];
}

function deleteTarget(target: MenuTarget, { onDeleteComment, onDeleteReply }: MenuHandlers) {
  return target.type === 'comment'
    ? onDeleteComment && (() => onDeleteComment(target.comment.id))
    : onDeleteReply && (() => onDeleteReply(target.parentId, target.reply.id));
}

function reportTarget(target: MenuTarget, { onReportComment, onReportReply }: MenuHandlers) {
  // Hands over the body held in the target, along with the ids.
  return target.type === 'comment'
    ? onReportComment && (() => onReportComment(target.comment.id, target.comment.body))
    : onReportReply && (() => onReportReply(target.parentId, target.reply.id, target.reply.body));
}
