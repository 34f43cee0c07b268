import { createStore } from 'zustand';
import { chatLogger } from '@/platform/diagnostics/logger';
import { showSystemToast } from '@/platform/feedback/systemToast';
import { keyboard } from '@/platform/input/keyboard';
import { Timer } from '@/platform/lifecycle/Timer';
import type { ChatContext } from '@/screens/chat/ChatContext';
import { chatApi } from '@/services/chat/chatApi';

/** Choose a reason, describe the issue, be thanked. */
export type ReportStep = 1 | 2 | 3;

interface ReportFlow {
  showReportModal: boolean;
  reportStep: ReportStep;
  selectedReportReason: string;
  userReportDescription: string;
  reportedMessageId: string | null;
  /** Only of a message with an id. */
  reportedMessageText: string | null;
  /** Of the message whose options opened the report, with or without an id. */
  selectedText: string | null;
}

const CLOSED: ReportFlow = {
  showReportModal: false,
  reportStep: 1,
  selectedReportReason: '',
  userReportDescription: '',
  reportedMessageId: null,
  reportedMessageText: null,
  selectedText: null,
};

/** Lets the menu and the keyboard get out of the way. */
const OPEN_DELAY_MS = 120;
const THANKS_MS = 2000;

/** The steps in which a user reports a bot, or one of its messages. */
export class ChatReport {
  readonly store = createStore(() => ({ ...CLOSED, isSubmittingReport: false }));

  /** Opens the report and ends its thanks. The next report stops it. */
  private readonly timer = new Timer();
  /** Counts the reports, so that a late answer moves no other one. */
  private visit = 0;

  constructor(private readonly chat: ChatContext) {}

  /** From the menu: the report is about what the bot said last. */
  readonly handleReport = (): void => {
    void keyboard.dismiss();
    const newest = this.chat.messages.find((row) => row.fromBot && !row.isSystem && !row.isScene);
    this.begin(newest?.id ?? null, newest?.text ?? null, null);
    this.timer.start(OPEN_DELAY_MS, () => this.store.setState({ showReportModal: true }));
  };

  openReportFromMessage(text: string, messageId: string | null): void {
    this.begin(messageId, (messageId && text) || null, text);
    this.store.setState({ showReportModal: true });
  }

  readonly handleOptionSelect = (selectedReportReason: string): void => {
    this.store.setState({ selectedReportReason });
  };

  readonly handleUserDescriptionChange = (userReportDescription: string): void => {
    this.store.setState({ userReportDescription });
  };

  readonly handleReportNext = (): void => {
    if (this.store.getState().selectedReportReason) this.store.setState({ reportStep: 2 });
  };

  readonly handleReportBack = (): void => this.store.setState({ reportStep: 1 });

  readonly handleSubmitReportCallback = async (): Promise<void> => {
    const { selectedReportReason, reportStep, userReportDescription } = this.store.getState();
    const comment = reportStep === 2 ? userReportDescription.trim() : null;
    const { visit } = this;
    if (!selectedReportReason || comment === '' || !(await this.send(comment))) return;
    if (visit !== this.visit) return;
    this.store.setState({ reportStep: 3 });
    this.timer.start(THANKS_MS, () => this.store.setState(CLOSED));
  };

  /** Who has come as far as the description has said enough: closing sends the reason. */
  readonly handleCloseReportModal = (): void => {
    const { reportStep, selectedReportReason } = this.store.getState();
    if (reportStep === 2 && selectedReportReason) void this.send(null);
    this.startAnew();
    this.store.setState(CLOSED);
  };

  private startAnew(): void {
    this.timer.stop();
    this.visit += 1;
  }

  private begin(id: string | null, text: string | null, selectedText: string | null): void {
    this.startAnew();
    this.store.setState({
      reportStep: 1,
      userReportDescription: '',
      reportedMessageId: id,
      reportedMessageText: text,
      selectedText,
    });
  }

  /** Tells whether the report was taken. One is sent at a time. */
  private async send(comment: string | null): Promise<boolean> {
    const flow = this.store.getState();
    if (flow.isSubmittingReport) return false;
    this.store.setState({ isSubmittingReport: true });
    try {
      const messageId = flow.reportedMessageId ?? undefined;
      await chatApi.reportBot(this.chat.slug, reportText(flow, comment), messageId);
      chatLogger.log('Bot reported successfully');
      return true;
    } catch (error) {
      chatLogger.error('Error reporting bot:', error);
      if (this.chat.account.isCurrent()) showSystemToast('Failed to report bot');
      return false;
    } finally {
      this.store.setState({ isSubmittingReport: false });
    }
  }
}

function reportText(flow: ReportFlow, comment: string | null): string {
  const messageText = flow.reportedMessageText || flow.selectedText;
  return [
    `Reported: ${flow.selectedReportReason}`,
    `message_id: ${flow.reportedMessageId ?? 'N/A'}`,
    `user_comment: ${comment ?? 'null'}`,
    ...(messageText ? [`message_text: ${messageText}`] : []),
  ].join('\n\n');
}
