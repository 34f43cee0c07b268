/*
 * Shows the selected message with its menu in a dialog, and carries out the choice. The options,
 * the layout and the entry offset are worked out from the owner's props on each render. Copying
 * runs while the dialog is open, whereas reporting and deleting are held by the hook until the
 * dialog says that it has closed. The owner must set visible to false in onClose, since a held
 * action waits for that exit.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { Easing } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Pressable } from '@/components/controls/Pressable';
import { Dialog } from '@/components/dialogs/Dialog';
import type { DialogMotion } from '@/components/dialogs/dialogMotion';
import { Frozen } from '@/components/dialogs/Frozen';
import { useColumnWidth } from '@/components/layout/useColumnWidth';
import { useWindowHeight } from '@/components/layout/useWindowHeight';
import { logger } from '@/platform/diagnostics/logger';
import { S } from '@/platform/display/scaling';
import { copyText } from '@/platform/sharing/clipboard';
import type { MessagePosition } from '@/screens/chat/actions/ChatModeration';
import { MessageActionMenu, type MessageOption } from './MessageActionMenu';
import { MessagePreview } from './MessagePreview';
import { getFocusEntryOffset, getMessageOptionsLayout } from './messageOptionsLayout';
import { METRICS, useMessageOptionsStyles } from './messageOptionsStyles';
import { useDeferredMessageOptionAction } from './useDeferredMessageOptionAction';

interface MessageOptionsModalProps {
  visible: boolean;
  messageId: string | null;
  messageText: string;
  isMarkdown?: boolean;
  /** Absent while nothing is selected. */
  messagePosition?: MessagePosition | null;
  fromBot?: boolean;
  /**
   * Counts only for a message from the bot, as does showDeleteTurn.
   */
  showReportOption?: boolean;
  showDeleteTurn?: boolean;
  onClose: () => void;
  /** Comes after the closing, which has cleared the selection, and so names the message itself. */
  onReport: (text: string, messageId: string | null) => void;
  /**
   * Runs after the closing too, but is told nothing about the message. Without it the option just
   * closes the menu.
   */
  onDeleteTurn?: () => void;
}

/**
 * Limits each axis on its own, so a bubble in a far corner can shift the content by this much both
 * ways.
 */
const MAX_ENTRY_OFFSET = S(36);
const EASE_OUT = Easing.out(Easing.cubic);

/** What a long press on a bubble opens: the message over the dimmed chat, and its actions. */
export function MessageOptionsModal({
  visible,
  messageId,
  messageText,
  isMarkdown = false,
  messagePosition,
  fromBot = false,
  showReportOption = true,
  showDeleteTurn = false,
  onClose,
  onReport,
  onDeleteTurn,
}: MessageOptionsModalProps) {
  const styles = useMessageOptionsStyles();
  const windowWidth = useColumnWidth();
  const windowHeight = useWindowHeight();
  const insets = useSafeAreaInsets();
  const { closeThen, handleDismiss, onClosed } = useDeferredMessageOptionAction(visible, onClose);

  // The exit drifts back towards the bubble, which the owner has forgotten by then.
  const [position, setPosition] = useState(messagePosition);
  // Setting state while rendering makes React render again before anything is shown. The
  // comparison ends that after one round, and a missing position leaves the last one in place.
  if (messagePosition && messagePosition !== position) setPosition(messagePosition);

  const options = optionsOf(fromBot && showReportOption, fromBot && showDeleteTurn);
  // Without a position the source width is 0, which the layout raises to its minimum.
  const layout = getMessageOptionsLayout({
    windowWidth,
    windowHeight,
    insets,
    sourceWidth: position?.width ?? 0,
    optionCount: options.length,
    metrics: METRICS,
  });
  const offset = position
    ? getFocusEntryOffset(position, windowWidth, windowHeight, MAX_ENTRY_OFFSET)
    : { x: 0, y: 0 };

  const choose = (option: MessageOption) => {
    // The closure keeps the text and the id of this render, because onClose may empty the props
    // before the report is made.
    if (option === 'report') return closeThen(() => onReport(messageText, messageId));
    if (option === 'delete_turn') return closeThen(onDeleteTurn);
    // Closes only once the copy has succeeded; a refusal is logged and leaves the menu open.
    copyText(messageText).then(handleDismiss, (error) =>
      logger.error('Failed to copy text:', error),
    );
  };

  // Frozen holds the last content during the exit. The owner may have blanked the text by then,
  // and the preview would otherwise vanish before the dialog does.
  return (
    <Dialog
      visible={visible && Boolean(position)}
      label="Message actions"
      motion={motionFrom(offset)}
      onClose={handleDismiss}
      onClosed={onClosed}
      backdropColor="rgba(0, 0, 0, 0.8)"
      backdropLabel="Dismiss message actions"
      backdropTestID="message_options_backdrop"
      frameStyle={{ paddingTop: insets.top, paddingBottom: insets.bottom }}
    >
      <Frozen isFrozen={!visible}>
        <View
          style={[
            styles.group,
            fromBot ? styles.left : styles.right,
            { width: layout.contentWidth },
          ]}
        >
          {/* The group is wider than what it holds, and covers the backdrop there. */}
          <Pressable aria-hidden tabIndex={-1} onPress={handleDismiss} style={styles.beside} />
          {messageText ? (
            <MessagePreview
              text={messageText}
              isMarkdown={isMarkdown}
              fromBot={fromBot}
              width={layout.previewWidth}
              maxHeight={layout.previewMaxHeight}
              numberOfLines={layout.previewLineCount}
            />
          ) : null}
          <MessageActionMenu
            options={options}
            onPress={choose}
            width={layout.menuWidth}
            height={layout.menuHeight}
          />
        </View>
      </Frozen>
    </Dialog>
  );
}

/**
 * The order of the pushes is the order on screen. For the user's own message both flags are false,
 * which leaves copy alone.
 */
function optionsOf(showReport: boolean, showDeleteTurn: boolean): MessageOption[] {
  const options: MessageOption[] = ['copy'];
  if (showReport) options.push('report');
  if (showDeleteTurn) options.push('delete_turn');
  return options;
}

/**
 * The exit covers half the entry offset: content that came from x -12, y 36 leaves towards x -6, y
 * 18.
 */
function motionFrom({ x, y }: { x: number; y: number }): DialogMotion {
  return {
    openMs: 300,
    closeMs: 120,
    openEasing: EASE_OUT,
    from: { opacity: 0, scale: 0.96, x, y },
    to: { opacity: 0, scale: 0.92, x: x / 2, y: y / 2 },
  };
}
