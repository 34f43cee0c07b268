/*
 * Keeps which row's menu is open and derives from it what CommentActionMenu needs. Anchor and
 * target sit in one state value, so they appear and vanish together.
 */
import { useState } from 'react';
import type { LayoutRectangle } from 'react-native';
import type { CommentView, ReplyView } from '../commentView';
import { type MenuHandlers, type MenuTarget, menuActionsFor } from './menuActions';

/** A row that offers nothing opens the menu too, which then does not show. */
export function useCommentActionMenu(handlers: MenuHandlers) {
  const [open, setOpen] = useState<{ anchor: LayoutRectangle; target: MenuTarget }>();
  const openCommentMenu = (comment: CommentView, anchor: LayoutRectangle) =>
    setOpen({ anchor, target: { type: 'comment', comment } });
  const openReplyMenu = (parentId: string, reply: ReplyView, anchor: LayoutRectangle) =>
    setOpen({ anchor, target: { type: 'reply', parentId, reply } });

  // Actions are worked out on each render from the current handlers, while the target stays the
  // one given at opening.
  return {
    visible: open !== undefined,
    anchor: open?.anchor,
    target: open?.target,
    actions: open ? menuActionsFor(open.target, handlers) : [],
    openCommentMenu,
    openReplyMenu,
    closeMenu: () => setOpen(undefined),
  };
}
