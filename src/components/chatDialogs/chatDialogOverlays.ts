/*
 * Turns a table of modal names and import functions into overlay entries for the sheet layer. An
 * entry applies while the app's current modal has its name, so no two of them apply at once. The
 * imports sit inside functions, so building the entries loads none of the dialogs through this
 * table; that happens when `load` is called.
 */
import type { ComponentType } from 'react';
import type { GlobalOverlay } from '@/components/shell/GlobalOverlays';
import type { ModalName } from '@/types/requests';

/** Each dialog gets its data from `useOpenModalRequest`. */
const DIALOGS: Partial<Record<ModalName, () => Promise<ComponentType>>> = {
  'message-options': async () => (await import('./MessageOptionsModal')).MessageOptionsModal,
  'preset-messages': async () => (await import('./PresetMessagesModal')).PresetMessagesModal,
  'chat-recap': async () => (await import('./RecapModal')).RecapModal,
  'message-edit': async () => (await import('./MessageEditModal')).MessageEditModal,
  'chat-commands': async () => (await import('@/components/chat/commands/CommandsGuideModal')).CommandsGuideModal,
  'chat-roll': async () => (await import('@/components/chat/commands/RollModal')).RollModal,
  'persona-setup': async () => (await import('./PersonaSetupModal')).PersonaSetupModal,
  'usage-info': async () => (await import('./UsageInfoModal')).UsageInfoModal,
  'llm-error': async () => (await import('./LlmErrorModal')).LlmErrorModal,
  'context-limit-error': async () => (await import('./ContextErrorModals')).ContextLimitErrorModal,
  'context-full-error': async () => (await import('./ContextErrorModals')).ContextFullErrorModal,
};

/**
 * A modal name that is missing from the table gets no entry, so nothing here reacts to it.
 */
export const CHAT_DIALOG_OVERLAYS: readonly GlobalOverlay[] = Object.entries(DIALOGS).map(([name, load]) => ({
  layer: 'sheet',
  // `!!modal` turns a missing modal into false, so the condition yields a boolean.
  when: ({ app: { modal } }) => !!modal && modal.name === name,
  load,
}));
