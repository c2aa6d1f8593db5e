export interface TutorialStep {
  /** Step ID, also part of the translation keys: `chatTutorial.{id}.text` and `.hint`. */
  id: string;
  screen: 'chat' | 'settings';
  emotion: string;
  /** Controls to highlight, in order of preference: the first visible one is used. */
  targets?: string[];
  /** Controls that are highlighted together with the target. */
  union?: string[];
  advance: 'choice' | 'tap' | 'streamStart' | 'streamEndTap' | 'popoverOpen' | 'settingsOpen' | 'finish';
  /**
   * The user can press the highlighted control during this step. The next step starts after a tap on the tutorial's
   * text.
   */
  interactive?: boolean;
  hideSprite?: boolean;
  /** The tutorial counts as seen when this step is reached. */
  markSeen?: boolean;
  /** Step to return to if no target is visible. */
  fallbackStepId?: string;
  onAdvance?: 'closePopover';
}

const chat = (id: string, emotion: string, rest: Partial<TutorialStep> = {}): TutorialStep => ({
  id,
  screen: 'chat',
  emotion,
  advance: 'tap',
  ...rest,
});

const popoverButton = (id: string, button: string): TutorialStep =>
  chat(id, 'neutral', { targets: [`popover:${button}`], hideSprite: true, fallbackStepId: 'popover' });

const settings = (id: string, emotion: string, target: string): TutorialStep => ({
  id,
  screen: 'settings',
  emotion,
  targets: [target],
  advance: 'tap',
  hideSprite: true,
});

export const CHAT_TUTORIAL_STEPS: TutorialStep[] = [
  chat('intro', 'joy', { advance: 'choice' }),
  chat('opening', 'curiosity', { targets: ['latestMessage'], hideSprite: true }),
  chat('scenario', 'amusement', { targets: ['scenarioPicker'], interactive: true }),
  chat('composer', 'determined', { targets: ['composer', 'takeTurn'] }),
  chat('destiny', 'amusement', { targets: ['destiny'] }),
  chat('write', 'excitement', {
    targets: ['composer', 'takeTurn'],
    union: ['send', 'destiny'],
    advance: 'streamStart',
    markSeen: true,
  }),
  chat('streaming', 'curiosity', { targets: ['latestMessage'], advance: 'streamEndTap', hideSprite: true }),
  chat('reply', 'surprise', { targets: ['latestMessage'] }),
  chat('continue', 'pride', { targets: ['continue'] }),
  chat('closeComposer', 'neutral', { targets: ['closeComposer', 'takeTurn'] }),
  chat('retry', 'determined', { targets: ['retry'] }),
  chat('erase', 'embarrassment', { targets: ['erase'] }),
  chat('popover', 'amusement', { targets: ['latestMessage'], advance: 'popoverOpen' }),
  popoverButton('popoverInfo', 'info'),
  popoverButton('popoverEdit', 'edit'),
  popoverButton('popoverDelete', 'delete'),
  popoverButton('popoverBranch', 'branch'),
  popoverButton('popoverCopy', 'copy'),
  popoverButton('popoverSave', 'save'),
  chat('popoverGenerate', 'excitement', {
    targets: ['popoverGenerate'],
    hideSprite: true,
    fallbackStepId: 'popover',
    onAdvance: 'closePopover',
  }),
  chat('header', 'neutral', { targets: ['settingsGear'], advance: 'settingsOpen' }),
  settings('model', 'determined', 'modelCard'),
  settings('tokens', 'caring', 'contextEstimate'),
  settings('contextLimit', 'confusion', 'contextEstimate'),
  settings('summary', 'pride', 'memorySection'),
  { id: 'done', screen: 'settings', emotion: 'love', advance: 'finish' },
];
