import type { ReactNode } from 'react';
import type { TextStyle } from 'react-native';

type WordStyle = Pick<TextStyle, 'fontWeight'> & { color?: string };

export interface ConfirmationRequest {
  message: string;
  confirmText?: string;
  cancelText?: string;
  confirmStyle?: WordStyle;
  cancelStyle?: WordStyle;
  hideCancelButton?: boolean;
  /** Text of a link below the message. It is shown only if `onInfoPress` is set too. */
  infoText?: string;
  onInfoPress?: () => void;
  /**
   * Called with true if the user confirms, with false if they cancel, and without a value if they close the dialog. It
   * also closes the dialog.
   */
  onClose?: (confirmed?: boolean) => void;
}

export interface SelectionOption {
  key: string;
  title: string | (() => ReactNode);
  description?: string;
  destructive?: boolean;
  color?: string;
}

export interface SelectionRequest {
  title?: string;
  options: SelectionOption[];
  selectedKey?: string;
  /**
   * Called with the key of the selected option, or without a value if the user closes the dialog. It also closes the
   * dialog.
   */
  onClose?: (key?: string) => void;
}

export type ModalName =
  | 'balance-info'
  | 'chat-commands'
  | 'chat-roll'
  | 'message-options'
  | 'preset-messages'
  | 'chat-recap'
  | 'persona-setup'
  | 'usage-info'
  | 'message-edit'
  | 'llm-error'
  | 'context-limit-error'
  | 'context-full-error'
  | 'media-detail';

export interface ModalRequest {
  name: ModalName;
  data?: unknown;
  _chatId?: string;
  onClose?: (result?: unknown) => unknown;
  header?: { title: string };
  [member: string]: unknown;
}

export type Severity = 'success' | 'warning' | 'error' | 'info';

export interface Snackbar {
  visible: boolean;
  message: string;
  severity: Severity;
  /** How long the message is shown, in milliseconds; 0 means until the user closes it. */
  duration: number;
}

export interface ToastRequest {
  message: string;
  type?: 'success' | 'error';
  timeout?: number;
}

export interface SettingsFocus {
  tab?: string;
  section?: 'memory';
  chapter?: number;
  arc?: number;
  /** Time of the request, so that a repeated request for the same position is recognised as new. */
  nonce: number;
}

export interface MessageJumpTarget {
  jumpToPage: number | string;
  scrollToMessageId?: string;
  /** Position on its page, counted from the newest message. */
  indexInPage?: number | string;
  /** The target is the oldest message on its page. */
  scrollToFirst?: boolean;
}
