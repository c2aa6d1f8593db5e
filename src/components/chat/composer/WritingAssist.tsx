/*
 * Lets the player have a message written or refined in two steps. `WritingAssistMenu` offers the
 * modes and reports the picked one through `onPick`; `WritingAssistInstructionForm` takes a mode,
 * asks for an instruction and runs the assist. Both read `isBusy` from the same editor, which
 * holds the message text and does the work, so they lock together during a run. Each keeps just
 * its own small state: whether the menu is open, and the instruction typed so far.
 */
import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { GrowingTextInput } from '@/components/kit/form/GrowingTextInput';
import { IconButton } from '@/components/kit/IconButton';
import { keepFieldFocusProps } from '@/components/kit/keyboard/textFieldKeyboard';
import { useAndroidHardwareBack } from '@/components/kit/modal/useAndroidHardwareBack';
import { PillButton } from '@/components/kit/PillButton';
import { PressableElement } from '@/components/kit/PressableElement';
import { Spinner } from '@/components/kit/Spinner';
import { StyledText } from '@/components/kit/StyledText';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import type { WritingAssistMode } from '@/services/chat/writing/writingAssist';
import type { MessageEditorControls } from './useMessageEditor';

/**
 * `as const` keeps the translation keys and modes as literal types, while `satisfies` checks each
 * entry against `WritingAssistMode`. The amounts are finished texts that go into the estimate
 * label unchanged, so they can hold a range or a '~'.
 */
const MODES = [
  { mode: 'write', title: 'chatInput.assistWrite', about: 'chatInput.assistWriteDescription', amount: '0.5-3' },
  { mode: 'refine', title: 'chatInput.assistRefine', about: 'chatInput.assistRefineDescription', amount: '~0.1' },
] as const satisfies readonly { mode: WritingAssistMode; title: string; about: string; amount: string }[];

export function WritingAssistMenu({
  editor,
  onPick,
}: {
  editor: MessageEditorControls;
  onPick: (mode: WritingAssistMode) => void;
}) {
  const { t } = useTranslation();
  const [isOpen, setOpen] = useState(false);
  // Android's back button closes the open menu first, before it does anything else on the screen.
  useAndroidHardwareBack(isOpen, () => setOpen(false));
  const { isBusy, text, needText } = editor;

  // Refining needs something to refine. A text of spaces trims to '' and leads to `needText`
  // instead of `onPick`, while 'write' goes ahead with an empty field. The menu closes in either
  // case, before the callback runs.
  const pick = (mode: WritingAssistMode) => {
    setOpen(false);
    if (mode === 'refine' && !text.trim()) needText();
    else onPick(mode);
  };
  return (
    <View style={styles.anchor}>
      {isOpen && !isBusy && (
        <View role="menu" {...keepFieldFocusProps} style={styles.menu}>
          {MODES.map(({ mode, title, about, amount }) => (
            <PressableElement key={mode} accessibilityRole="menuitem" onPress={() => pick(mode)} style={styles.entry}>
              <View style={styles.entryHead}>
                <Text style={styles.entryTitle}>{t(title)}</Text>
                <Text style={styles.estimate}>{t('chatInput.assistEstimate', { amount })}</Text>
              </View>
              <StyledText size="note">{t(about)}</StyledText>
            </PressableElement>
          ))}
        </View>
      )}
      <PressableElement
        {...keepFieldFocusProps}
        label={t('chatInput.assist')}
        disabled={isBusy}
        accessibilityState={{ busy: isBusy, expanded: isOpen }}
        onPress={() => setOpen(!isOpen)}
        style={[styles.assist, isBusy && styles.busy]}
      >
        {isBusy ? (
          <Spinner color={palette.blue[75]} />
        ) : (
          <MaterialCommunityIcons name="auto-fix" size={18} color={palette.blue[75]} />
        )}
        <Text style={styles.assistText}>{t(isBusy ? 'chatInput.assisting' : 'chatInput.assist')}</Text>
      </PressableElement>
    </View>
  );
}

interface InstructionProps {
  editor: MessageEditorControls;
  mode: WritingAssistMode;
  onClose: () => void;
}

/**
 * While a run is going on, the close button, the field and the handling of the back button are all
 * switched off, so the form can't be closed from here before the result is in. The parent decides
 * when the form is mounted; `onClose` merely asks for its removal, and the instruction is lost
 * with it.
 */
export function WritingAssistInstructionForm({ editor: { isBusy, runEditorAssist }, mode, onClose }: InstructionProps) {
  const { t } = useTranslation();
  const [instruction, setInstruction] = useState('');
  useAndroidHardwareBack(!isBusy, onClose);
  // Also used as the field's accessibility label, because a placeholder disappears as soon as
  // something is typed.
  const placeholder = t(
    mode === 'write' ? 'chatInput.assistWriteInstructionPlaceholder' : 'chatInput.assistRefineInstructionPlaceholder',
  );
  // The form closes after a successful run. A false result leaves it open with the instruction
  // still in the field, ready to be changed or sent again. The instruction is passed on as typed,
  // even when empty.
  const go = async () => {
    const isDone = await runEditorAssist(mode, instruction);
    if (isDone) onClose();
  };
  return (
    <View style={styles.row}>
      <IconButton icon="close" label={t('common.back')} onPress={onClose} size={20} disabled={isBusy} />
      <View style={styles.box}>
        <GrowingTextInput
          autoFocus
          value={instruction}
          onChangeText={setInstruction}
          editable={!isBusy}
          minHeight={38}
          maxHeight={100}
          placeholder={placeholder}
          placeholderTextColor={palette.whiteAlpha[60]}
          accessibilityLabel={placeholder}
          style={styles.field}
        />
      </View>
      <PillButton label={t('chatInput.assistGo')} busy={isBusy} height={44} onPress={go} />
    </View>
  );
}

/**
 * The menu is placed above its anchor with `bottom: '100%'`, so opening it doesn't shift the
 * button, and the anchor's `zIndex` lifts it over its siblings. In the form's row, `flex-end`
 * keeps both buttons at the bottom edge while the field grows from 38 to 100.
 */
const styles = StyleSheet.create({
  anchor: { zIndex: 2 },
  menu: {
    position: 'absolute',
    bottom: '100%',
    left: 0,
    width: 300,
    marginBottom: 8,
    borderRadius: 16,
    borderWidth: 1,
    borderColor: palette.whiteAlpha[12],
    backgroundColor: palette.navy[650],
    boxShadow: `0 12px 32px ${palette.blackAlpha[60]}`,
  },
  entry: { gap: 3, padding: 14 },
  entryHead: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 8 },
  entryTitle: { ...TEXT_SIZES[15], color: palette.white, fontWeight: '600' },
  estimate: { ...TEXT_SIZES[12], color: palette.blue[75] },
  assist: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    height: 44,
    paddingHorizontal: 16,
    borderRadius: 99,
    borderWidth: 1,
    borderColor: palette.blueAlpha[80],
  },
  busy: { opacity: 0.6 },
  assistText: { ...TEXT_SIZES[15], color: palette.white, fontWeight: '600' },
  row: { flex: 1, flexDirection: 'row', alignItems: 'flex-end', gap: 8 },
  box: {
    flex: 1,
    borderRadius: 20,
    borderWidth: 1,
    borderColor: palette.whiteAlpha[20],
    backgroundColor: palette.whiteAlpha[6],
  },
  field: { ...TEXT_SIZES[14], paddingHorizontal: 16, paddingVertical: 10, color: palette.white },
});
