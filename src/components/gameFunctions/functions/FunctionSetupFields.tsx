/*
 * Edits the setup of a story's functions: their mode, the rules prompt and the reminder for the
 * storyteller. The values belong to the parent, and each edit reports just the changed field
 * through onChange. Prompt and reminder are each a row that unfolds into a text field, with at
 * most one open at a time. Token counts are taken here and shown against the limits that come in
 * as props.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { SingleChoiceButtons } from '@/components/kit/form/ChoiceButtons';
import { EditInput } from '@/components/kit/form/EditInput';
import { useScrollFormToView } from '@/components/kit/form/formScroller';
import { useTokenCount } from '@/components/kit/form/useTokenCount';
import { StyledText } from '@/components/kit/StyledText';
import { TextLink } from '@/components/kit/TextLink';
import { customTextOrNull } from '@/helpers/story/customText';
import type { FunctionMode } from '@/types/functions';
import type { FunctionSetupValues } from './setup';
import { FunctionSetupRow, FunctionSetupSection, TokenLimitText } from './setupRows';

const RULES_ROW_HEIGHT_PX = 80;
/**
 * Endings of the translation keys for the modes, so 'default-off' is looked up as
 * storylineFunctions.modeOff. A mode without an entry here would have no title.
 */
const MODE_TEXTS = { 'default-off': 'modeOff', 'default-on': 'modeOn', required: 'modeRequired' } as const;

interface Props {
  mode: FunctionMode;
  /**
   * The modes offered as buttons, in this order.
   */
  modes: readonly FunctionMode[];
  prompt: string;
  /**
   * The limit for the prompt and not its present count, which is computed below. The same goes for
   * reminderTokens.
   */
  promptTokens: number;
  reminder: string;
  reminderTokens: number;
  /** The platform's default reminder for the storyteller, shown until the author writes another. */
  usualReminder: string;
  onChange: (change: Partial<FunctionSetupValues>) => void;
  /** A preset was just applied, so its rules are scrolled into view. */
  isPreset: boolean;
}

/**
 * The rest parameter max gathers the two token limits, promptTokens and reminderTokens.
 */
export function FunctionSetupFields({
  mode,
  modes,
  prompt,
  reminder,
  usualReminder,
  onChange,
  isPreset,
  ...max
}: Props) {
  const { t } = useTranslation();
  // One state for both parts, so opening one closes the other. After a preset the prompt starts
  // open, which also ensures that the view to scroll to exists when the mount effect runs.
  const [open, setOpen] = useState<'prompt' | 'reminder' | null>(isPreset ? 'prompt' : null);
  // Returns the press handler for a part. With the prompt open, pressing the reminder row switches
  // to 'reminder', and pressing it again gives null, which closes both.
  const toggle = (part: 'prompt' | 'reminder') => () => setOpen(open === part ? null : part);
  const rules = useRef<View>(null);
  const scrollTo = useScrollFormToView();
  const show = useEffectEvent(() => isPreset && scrollTo(rules.current, RULES_ROW_HEIGHT_PX));
  // Runs on mount only, so an isPreset that turns true later neither opens the rules nor scrolls
  // to them.
  useEffect(() => void show(), []);
  // Counted even while both parts are closed, because the closed rows receive the counts too.
  // Hooks also may not depend on which part is open.
  const tokens = { prompt: useTokenCount(prompt), reminder: useTokenCount(reminder) };
  // A null from the comparison with the usual text means that the author has no reminder of their
  // own. The result selects the row's label and set state, and whether the reset link appears.
  const isOwnReminder = customTextOrNull(reminder, usualReminder) !== null;
  // A prompt of spaces only counts as empty for the label and the set state. Resetting the
  // reminder writes the usual text into the field instead of clearing it.
  return (
    <FunctionSetupSection title={t('storylineFunctions.setupSection')} hint={t('storylineFunctions.setupHint')}>
      <SingleChoiceButtons
        inLine
        label={t('storylineFunctions.setupSection')}
        options={modes.map(key => ({ key, title: t(`storylineFunctions.${MODE_TEXTS[key]}`) }))}
        value={mode}
        onChange={mode => onChange({ mode })}
      />
      <FunctionSetupRow
        icon="reader-outline"
        label={t(prompt.trim() ? 'storylineFunctions.functionsPromptSet' : 'storylineFunctions.functionsPromptEmpty')}
        tokens={tokens.prompt}
        max={max.promptTokens}
        isSet={prompt.trim() !== ''}
        isOpen={open === 'prompt'}
        onPress={toggle('prompt')}
      />
      {open === 'prompt' && (
        <View ref={rules} style={styles.text}>
          <EditInput
            value={prompt}
            onChangeText={prompt => onChange({ prompt })}
            minHeight={320}
            inputProps={{
              multiline: true,
              maxLength: 64_000,
              placeholder: t('storylineFunctions.functionsPromptPlaceholder'),
              accessibilityLabel: t('storylineFunctions.functionsPromptSet'),
            }}
          />
          <StyledText size="small">{t('storylineFunctions.functionsPromptHint')}</StyledText>
          <TokenLimitText tokens={tokens.prompt} max={max.promptTokens} />
        </View>
      )}
      <FunctionSetupRow
        icon="notifications-outline"
        label={t(
          isOwnReminder ? 'storylineFunctions.functionsReminderSet' : 'storylineFunctions.functionsReminderEmpty',
        )}
        tokens={tokens.reminder}
        max={max.reminderTokens}
        isSet={isOwnReminder}
        isOpen={open === 'reminder'}
        onPress={toggle('reminder')}
      />
      {open === 'reminder' && (
        <View style={styles.text}>
          <EditInput
            value={reminder}
            onChangeText={reminder => onChange({ reminder })}
            minHeight={100}
            inputProps={{
              multiline: true,
              maxLength: 1500,
              placeholder: usualReminder,
              accessibilityLabel: t('storylineFunctions.functionsReminderSet'),
            }}
          />
          <StyledText size="small">{t('storylineFunctions.functionsReminderHint')}</StyledText>
          <TokenLimitText tokens={tokens.reminder} max={max.reminderTokens} />
          {isOwnReminder && (
            <TextLink
              label={t('storylineFunctions.instructionResetBtn')}
              onPress={() => onChange({ reminder: usualReminder })}
            />
          )}
        </View>
      )}
    </FunctionSetupSection>
  );
}

const styles = StyleSheet.create({ text: { gap: 6 } });
