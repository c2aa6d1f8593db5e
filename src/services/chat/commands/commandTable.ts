/*
 * Describes the slash commands of the chat as plain data; nothing here runs them. `kind` splits
 * them into commands that are sent as a message of a certain type and commands that start an
 * action. The test functions in the entries look at a snapshot of the chat, so the commands on
 * offer change with its last message and mode. A second table turns the argument of the settings
 * command into a tab.
 */
import type MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import type { ComponentProps } from 'react';
import { table } from '@/constants/table';
import type { ChatSettings } from '@/types/chatSettings';
import type { Message, MessageType } from '@/types/message';
import type { AdaptationKind, AdaptationOptions } from '../chat';

/**
 * Every field is optional, and a missing one counts as false or unknown. With an empty context,
 * commands that need messages or a reply are therefore not offered.
 */
export interface ChatCommandContext {
  honorMode?: boolean;
  hasMessages?: boolean;
  lastMessageRole?: Message['role'] | null;
  lastMessageFlagged?: boolean;
  ended?: boolean;
}

/**
 * May return undefined because it often passes on an optional field of the context; undefined
 * means no.
 */
type Test = (context: ChatCommandContext) => boolean | undefined;

/** The texts of a command are the translations of `chatCommands.list.{name}`. */
interface Shared {
  /**
   * Names and aliases share one namespace and must be unique across the table, since a command is
   * found by either.
   */
  name: string;
  /**
   * Aliases also count when suggestions are matched: `/co` suggests `manga` through `comic` and
   * `settings` through `config`.
   */
  aliases?: readonly string[];
  /**
   * Whether the command needs arguments. "none" only hides the hint: arguments that are typed anyway are still passed
   * on.
   */
  args: 'none' | 'optional' | 'required';
  /** The allowed arguments, which can be typed in upper or lower case. */
  choices?: readonly string[];
  /**
   * Without this test, the command is available in every context. If the test fails, the typed
   * command is treated like an unknown one.
   */
  available?: Test;
  /**
   * If this returns true, the player is asked before the command runs; without it, the command
   * runs at once.
   */
  confirm?: Test;
  /**
   * Only names that exist in this icon set compile.
   */
  icon: ComponentProps<typeof MaterialCommunityIcons>['name'];
}

/**
 * `sendType` can differ from the name that the player types: `/undo` is sent as `erase`.
 */
interface SendCommand extends Shared {
  kind: 'send';
  sendType: MessageType;
  /**
   * Replaces `sendType` when there are arguments: `/continue` is sent as `continue`, but
   * `/continue north` as `steer`. Commands without this field keep their type either way.
   */
  sendTypeWithArgs?: MessageType;
  /** The dialog that opens when the command has no arguments. */
  bareOpensModal?: 'chat-roll';
}

/**
 * `action` tells which extra fields exist, so code must check it before it reads `adaptationType`
 * or `settingKey`. The intersection with `keyof ChatSettings` makes an entry fail to compile if
 * its setting is renamed there.
 */
export type ActionCommand = Shared & { kind: 'action' } & (
    | { action: 'recap' | 'chapter' | 'arc' | 'branch' | 'search' | 'model' | 'settings' | 'help' }
    | { action: 'adaptation'; adaptationType: AdaptationKind; ttsMode?: AdaptationOptions['ttsMode'] }
    | { action: 'setting'; settingKey: keyof ChatSettings & ('perspective' | 'responseLength') }
  );

/**
 * Check `kind` first: it narrows a command to the fields of one of the two shapes.
 */
export type ChatCommand = SendCommand | ActionCommand;

const hasMessages: Test = context => context.hasMessages;
/**
 * False while the player's own message is the last one, so a reply must exist before it can be
 * adapted or retried.
 */
const afterReply: Test = context => context.lastMessageRole === 'assistant';

/** All chat commands, in the order in which they are listed and suggested. */
export const CHAT_COMMANDS: readonly ChatCommand[] = [
  { name: 'continue', kind: 'send', sendType: 'continue', sendTypeWithArgs: 'steer', args: 'optional', icon: 'play' },
  { name: 'improvise', aliases: ['imp'], kind: 'send', sendType: 'improvise', args: 'required', icon: 'auto-fix' },
  { name: 'ooc', kind: 'send', sendType: 'ooc', args: 'required', icon: 'account-voice' },
  { name: 'steer', aliases: ['direct'], kind: 'send', sendType: 'steer', args: 'required', icon: 'bullhorn-outline' },
  { name: 'skip', aliases: ['timeskip'], kind: 'send', sendType: 'skip', args: 'required', icon: 'clock-fast' },
  { name: 'cut', aliases: ['scene'], kind: 'send', sendType: 'cut', args: 'required', icon: 'movie-open-outline' },
  {
    name: 'recap',
    kind: 'action',
    action: 'recap',
    args: 'none',
    available: hasMessages,
    icon: 'book-open-page-variant-outline',
  },
  {
    name: 'end',
    aliases: ['ending'],
    kind: 'send',
    sendType: 'end',
    args: 'optional',
    // In honor mode `/end in tears` asks first and then runs with its arguments; otherwise it runs
    // directly.
    confirm: ({ honorMode }) => honorMode,
    icon: 'flag-checkered',
  },
  {
    name: 'narrate',
    aliases: ['voice', 'tts'],
    kind: 'action',
    action: 'adaptation',
    adaptationType: 'tts',
    ttsMode: 'narration',
    args: 'none',
    available: afterReply,
    icon: 'account-voice',
  },
  {
    name: 'audiobook',
    kind: 'action',
    action: 'adaptation',
    adaptationType: 'tts',
    ttsMode: 'audiobook',
    args: 'optional',
    available: afterReply,
    icon: 'book-music-outline',
  },
  {
    name: 'drama',
    aliases: ['audiodrama', 'cinematic'],
    kind: 'action',
    action: 'adaptation',
    adaptationType: 'tts',
    ttsMode: 'cinematic',
    args: 'optional',
    available: afterReply,
    icon: 'theater',
  },
  {
    name: 'illustrate',
    aliases: ['draw', 'illustration'],
    kind: 'action',
    action: 'adaptation',
    adaptationType: 'lightNovel',
    args: 'optional',
    available: afterReply,
    icon: 'image-outline',
  },
  {
    name: 'manga',
    aliases: ['comic'],
    kind: 'action',
    action: 'adaptation',
    adaptationType: 'manga',
    args: 'optional',
    available: afterReply,
    icon: 'book-open-variant',
  },
  {
    name: 'vn',
    aliases: ['visualnovel'],
    kind: 'action',
    action: 'adaptation',
    adaptationType: 'visualNovel',
    args: 'none',
    available: afterReply,
    icon: 'book-open-page-variant',
  },
  {
    name: 'music',
    aliases: ['song'],
    kind: 'action',
    action: 'adaptation',
    adaptationType: 'music',
    args: 'optional',
    available: afterReply,
    icon: 'music-note-outline',
  },
  {
    name: 'video',
    aliases: ['scene-video'],
    kind: 'action',
    action: 'adaptation',
    adaptationType: 'videoScene',
    args: 'optional',
    available: afterReply,
    icon: 'movie-open',
  },
  {
    name: 'roll',
    aliases: ['dice', 'd20'],
    kind: 'send',
    sendType: 'roll',
    bareOpensModal: 'chat-roll',
    args: 'optional',
    icon: 'dice-d20-outline',
  },
  {
    name: 'chapter',
    aliases: ['chapters', 'summarize'],
    kind: 'action',
    action: 'chapter',
    args: 'optional',
    available: hasMessages,
    icon: 'book-open-variant',
  },
  {
    name: 'arc',
    aliases: ['arcs'],
    kind: 'action',
    action: 'arc',
    args: 'optional',
    available: hasMessages,
    icon: 'book-multiple-outline',
  },
  {
    name: 'retry',
    aliases: ['regen'],
    kind: 'send',
    sendType: 'retry',
    args: 'optional',
    // Needs a reply at the end, not just messages: after a player's message, `/retry` is reported
    // as unknown.
    available: context => afterReply(context) && !context.honorMode && !context.lastMessageFlagged,
    icon: 'refresh',
  },
  {
    name: 'undo',
    aliases: ['erase'],
    kind: 'send',
    sendType: 'erase',
    args: 'none',
    // Unlike `retry`, this doesn't depend on who wrote the last message; any unflagged message
    // will do outside honor mode.
    available: context => !context.honorMode && !context.lastMessageFlagged && context.hasMessages,
    icon: 'delete-outline',
  },
  {
    name: 'branch',
    aliases: ['fork'],
    kind: 'action',
    action: 'branch',
    args: 'optional',
    // A flagged last message doesn't prevent branching, although it prevents `retry` and `undo`.
    available: context => !context.honorMode && context.hasMessages,
    icon: 'source-branch',
  },
  {
    name: 'search',
    aliases: ['find'],
    kind: 'action',
    action: 'search',
    args: 'required',
    available: hasMessages,
    icon: 'magnify',
  },
  { name: 'model', aliases: ['llm'], kind: 'action', action: 'model', args: 'none', icon: 'robot-outline' },
  {
    name: 'pov',
    aliases: ['perspective'],
    kind: 'action',
    action: 'setting',
    settingKey: 'perspective',
    args: 'required',
    choices: ['1st', '2nd', '3rd'],
    icon: 'eye-outline',
  },
  {
    name: 'length',
    kind: 'action',
    action: 'setting',
    settingKey: 'responseLength',
    args: 'required',
    choices: ['short', 'medium', 'long'],
    icon: 'format-line-spacing',
  },
  {
    name: 'settings',
    aliases: ['config'],
    kind: 'action',
    action: 'settings',
    args: 'optional',
    choices: ['main', 'history', 'adaptation', 'gallery', 'ui'],
    icon: 'cog-outline',
  },
  { name: 'help', aliases: ['commands'], kind: 'action', action: 'help', args: 'none', icon: 'help-circle-outline' },
];

/**
 * The keys must match the `choices` of the `settings` command. The compiler doesn't report a
 * missing key, because the type accepts any string. Only `adaptation` differs from its tab,
 * `playMode`.
 */
export const SETTINGS_TAB_BY_ARG: Readonly<Record<string, string>> = table({
  main: 'main',
  history: 'history',
  adaptation: 'playMode',
  gallery: 'gallery',
  ui: 'ui',
});
