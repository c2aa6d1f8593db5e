import type { ReactNode } from 'react';
import type { TextStyle } from 'react-native';

/** What any screen may ask of the layers above the screens. The records carry their own callbacks. */

type WordStyle = Pick<TextStyle, 'fontWeight'> & { color?: string };

export interface ConfirmationRequest {
  message: string;
  confirmText?: string;
  cancelText?: string;
  confirmStyle?: WordStyle;
  cancelStyle?: WordStyle;
  hideCancelButton?: boolean;
  /** A link under the message, shown with both members only. */
  infoText?: string;
  onInfoPress?: () => void;
  /** Called with true on confirm, false on cancel, nothing on any other dismissal; it clears the request. */
  onClose?: (confirmed?: boolean) => void;
}

export interface SelectionOption {
  key: string;
  /** The text of the row, or a function that draws it. */
  title: string | (() => ReactNode);
  description?: string;
  destructive?: boolean;
  color?: string;
}

export interface SelectionRequest {
  title?: string;
  options: SelectionOption[];
  selectedKey?: string;
  /** Called with the chosen key, or nothing on dismissal; it clears the request. */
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

/** The one named dialog that is open; its host reads the members it knows. */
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
  /** Milliseconds; 0 stays until it is closed. */
  duration: number;
}

export interface ToastRequest {
  message: string;
  type?: 'success' | 'error';
  timeout?: number;
}

/** A place inside the chat settings to go to. */
export interface SettingsFocus {
  tab?: string;
  section?: 'memory';
  chapter?: number;
  arc?: number;
  /** When it was asked for: two requests for the same place are two requests. */
  nonce: number;
}

/** A message found by a search, to which the list goes. */
export interface MessageJumpTarget {
  jumpToPage: number | string;
  scrollToMessageId?: string;
  /** Counted from the page's newest message. */
  indexInPage?: number | string;
  /** The target is the page's oldest message. */
  scrollToFirst?: boolean;
}
