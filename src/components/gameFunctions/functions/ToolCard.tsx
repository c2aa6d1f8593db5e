/*
 * Draws one tool of a story setup as a card, with its functions as checkboxes, its mode, its
 * instruction and any extra rows that the parent passes in. The card owns no settings: each edit
 * goes out through onChange as a partial change and returns as a new setting. Whether the
 * instruction is open is also decided by the parent, and only the technical details dialog is kept
 * in local state. The enabled functions and the instruction are worked out from tool and setting
 * together, so a tool without a setting still draws fully.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import type { ReactNode } from 'react';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import ToolTechModal from '@/components/chatSettings/sheets/ToolTechModal';
import { SingleChoiceButtons } from '@/components/kit/form/ChoiceButtons';
import { EditInput } from '@/components/kit/form/EditInput';
import { useTokenizerReady } from '@/components/kit/form/useTokenizerReady';
import { GlyphIcon } from '@/components/kit/Glyph';
import { IconButton } from '@/components/kit/IconButton';
import { PressableElement } from '@/components/kit/PressableElement';
import { StyledText } from '@/components/kit/StyledText';
import { TextLink } from '@/components/kit/TextLink';
import { palette } from '@/constants/palette';
import { getToolIcon } from '@/constants/toolIcons';
import {
  enabledFunctions,
  FUNCTION_MODES,
  instructionOfTool,
  isCustomToolInstruction,
  type ToolSettingChange,
} from '@/helpers/story/toolSettings';
import { countTokens } from '@/helpers/text/tokens';
import type { AiTool, ToolSetting } from '@/types/functions';
import { FunctionSetupRow, TokenLimitText } from './setupRows';

/**
 * Exported because FunctionsScreen refuses to apply when a customized instruction goes over it.
 * Here it is only displayed next to the count.
 */
export const MAX_INSTRUCTION_TOKENS = 500;
/**
 * Counted in characters and enforced by the input itself, unlike the token limit, which can be
 * passed while typing: a long text may fit into 4000 characters and still hold more than 500
 * tokens.
 */
const LONGEST_INSTRUCTION = 4000;
/**
 * Endings of translation keys: 'required' leads to storylineFunctions.modeRequired. A mode added
 * to FUNCTION_MODES needs an entry here too, or its button has no title.
 */
const MODE_TEXTS = { 'default-off': 'modeOff', 'default-on': 'modeOn', required: 'modeRequired' } as const;

interface Props {
  tool: AiTool;
  setting: ToolSetting | undefined;
  onChange: (change: ToolSettingChange) => void;
  onRemove: () => void;
  /** Whether the tool's instruction is being edited; only one can be open. */
  isWriting: boolean;
  /**
   * Asks the parent to open the instruction, or to close it if this card's is already open.
   */
  onWrite: () => void;
  children?: ReactNode;
}

export function ToolCard({ tool, setting, onChange, onRemove, isWriting, onWrite, children }: Props) {
  const { t } = useTranslation();
  useTokenizerReady();
  const [isTechnical, setTechnical] = useState(false);
  // A tool without a setting, such as a built-in one that nobody has touched, is shown as
  // 'default-off'.
  const mode = setting?.mode ?? 'default-off';
  const enabled = enabledFunctions(tool, setting);
  const isOwn = isCustomToolInstruction(tool, setting);
  // The text in force, be it customized or the tool's default, so the editor opens with the
  // default wording to start from, and the token count is shown for both. The reset link sends
  // null, and it is drawn only while the instruction is customized.
  const text = instructionOfTool(tool, setting);
  const tokens = countTokens(text);

  function toggle(name: string) {
    // Removes the name if it is on, otherwise appends it, so a function switched off and on again
    // moves to the end of the list.
    const next = enabled.includes(name) ? enabled.filter(one => one !== name) : [...enabled, name];
    // The last enabled function can't be switched off: with only read_codex on, pressing it gives
    // an empty list and nothing is sent. disabledFunctions is cleared in the same change, so that
    // the explicit list of enabled names is the one that counts.
    if (next.length) onChange({ enabledFunctions: next, disabledFunctions: undefined });
  }
  return (
    <View style={[styles.card, mode === 'required' && styles.required]}>
      <View style={styles.head}>
        <GlyphIcon
          glyph={getToolIcon(tool.id)}
          size={22}
          color={mode === 'default-off' ? palette.blueGray[200] : palette.pink[250]}
        />
        <StyledText size="label" style={styles.grow}>
          {tool.name}
        </StyledText>
        {tool.builtIn && <StyledText size="small">{t('storylineFunctions.builtIn')}</StyledText>}
        <IconButton
          icon="information-circle-outline"
          label={`${t('chatSettings.functions.technical')}, ${tool.name}`}
          onPress={() => setTechnical(true)}
        />
        {!tool.builtIn && (
          <IconButton
            icon="trash-outline"
            label={t('storylineFunctions.remove', { name: tool.name })}
            onPress={onRemove}
          />
        )}
      </View>
      {tool.description && <StyledText size="note">{tool.description}</StyledText>}
      {tool.functions.length > 1 && (
        <View style={styles.functions}>
          {tool.functions.map(({ name }) => {
            // Checked against the worked-out list and not the raw setting, so the boxes are also
            // right when the setting names no functions.
            const isOn = enabled.includes(name);
            return (
              <PressableElement
                key={name}
                accessibilityRole="checkbox"
                accessibilityState={{ checked: isOn }}
                onPress={() => toggle(name)}
                style={[styles.function, isOn && styles.on]}
              >
                <Ionicons
                  aria-hidden
                  name={isOn ? 'checkmark' : 'close'}
                  size={14}
                  color={isOn ? palette.green[350] : palette.whiteAlpha[60]}
                />
                <StyledText size="small" style={!isOn && styles.out}>
                  {name}
                </StyledText>
              </PressableElement>
            );
          })}
        </View>
      )}
      <SingleChoiceButtons
        inLine
        label={tool.name}
        options={FUNCTION_MODES.map(key => ({ key, title: t(`storylineFunctions.${MODE_TEXTS[key]}`) }))}
        value={mode}
        onChange={mode => onChange({ mode })}
      />
      {children}
      <FunctionSetupRow
        icon="create-outline"
        label={t(isOwn ? 'storylineFunctions.instructionCustomized' : 'storylineFunctions.instructionDefault')}
        tokens={tokens}
        max={MAX_INSTRUCTION_TOKENS}
        isSet={isOwn}
        isOpen={isWriting}
        onPress={onWrite}
      />
      {isWriting && (
        <View style={styles.text}>
          <EditInput
            value={text}
            onChangeText={instruction => onChange({ instruction })}
            minHeight={120}
            inputProps={{
              multiline: true,
              maxLength: LONGEST_INSTRUCTION,
              placeholder: t('storylineFunctions.instructionPlaceholder'),
              accessibilityLabel: `${t('storylineFunctions.instructionDefault')}, ${tool.name}`,
            }}
          />
          <StyledText size="small">{t('storylineFunctions.instructionHint')}</StyledText>
          <TokenLimitText tokens={tokens} max={MAX_INSTRUCTION_TOKENS} />
          {isOwn && (
            <TextLink
              label={t('storylineFunctions.instructionResetBtn')}
              onPress={() => onChange({ instruction: null })}
            />
          )}
        </View>
      )}
      <ToolTechModal tool={tool} visible={isTechnical} onClose={() => setTechnical(false)} />
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    gap: 12,
    padding: 16,
    borderRadius: 16,
    borderWidth: 1,
    borderColor: palette.whiteAlpha[12],
    backgroundColor: palette.whiteAlpha[4],
  },
  required: { borderColor: palette.pink[250] },
  head: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  grow: { flex: 1 },
  functions: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  function: {
    minHeight: 36,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingHorizontal: 10,
    borderRadius: 8,
    borderWidth: 1,
    borderColor: palette.whiteAlpha[12],
  },
  on: { borderColor: palette.green[350] },
  out: { textDecorationLine: 'line-through' },
  text: { gap: 6 },
});
