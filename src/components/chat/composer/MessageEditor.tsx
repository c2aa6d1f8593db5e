/*
 * Provides a full-screen editor for a message, with a formatting toolbar, a Markdown preview,
 * notices and writing help. MessageEditor creates the controls with useMessageEditor and hands the
 * same object to its parts, so text, cursor and notice have a single owner. Done passes the
 * current text to onDone, whereas going back asks about unsaved changes, discards them and calls
 * onClose. The writing help temporarily takes over the footer.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import { useEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Keyboard, ScrollView, StyleSheet, Text, TextInput, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { IconButton } from '@/components/kit/IconButton';
import { KeyboardDismissArea } from '@/components/kit/keyboard/KeyboardDismissArea';
import { setFieldSelection } from '@/components/kit/keyboard/textFieldKeyboard';
import { useKeyboardHeight } from '@/components/kit/keyboard/useKeyboardHeight';
import { ModalFocusTrap } from '@/components/kit/modal/ModalFocusTrap';
import { useAndroidHardwareBack } from '@/components/kit/modal/useAndroidHardwareBack';
import { PillButton } from '@/components/kit/PillButton';
import { PressableElement } from '@/components/kit/PressableElement';
import { CustomMarkdown } from '@/components/kit/richText/CustomMarkdown';
import { StyledText } from '@/components/kit/StyledText';
import { useCountAsOpenOverlay } from '@/components/layout/openOverlays';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import { hideFocusOutlineProps } from '@/helpers/flow/hideFocusOutline';
import type { WritingAssistMode } from '@/services/chat/writing/writingAssist';
import { askConfirmation } from '@/services/dialogs';
import { EditorToolbar } from './EditorToolbar';
import { SlideUpScreen } from './SlideUpScreen';
import { type MessageEditorControls, useMessageEditor } from './useMessageEditor';
import { WritingAssistInstructionForm, WritingAssistMenu } from './WritingAssist';

interface Props {
  chatId: string;
  text: string;
  /**
   * Receives the whole edited text; the parent is responsible for closing the editor, as nothing
   * here hides it.
   */
  onDone: (text: string) => void;
  onClose: () => void;
}

/** Closing the editor or reloading the page puts the text back into the composer. */
export function MessageEditor({ chatId, text: initial, onDone, onClose }: Props) {
  const { t } = useTranslation();
  // Without a top inset the page falls back to a padding of 15, so the header does not touch the
  // screen edge.
  const { top } = useSafeAreaInsets();
  // Used twice: as bottom padding that lifts the page above the keyboard, and, when above zero, as
  // the sign that the player is typing.
  const keyboardInset = useKeyboardHeight();
  // Held above the Field and Preview switch, so unmounting the field for a preview does not lose
  // the text.
  const editor = useMessageEditor(chatId, initial);
  useCountAsOpenOverlay();
  const [isPreview, setPreview] = useState(false);

  // Shared by the header's back button and Android's hardware back, so both ask the same question.
  // An unchanged text skips the dialog, and a refusal returns before anything is discarded. The
  // edits are discarded before onClose, which may unmount the editor.
  const leave = async () => {
    if (editor.isChanged && !(await askConfirmation({ message: t('characterEdit.unsavedChanges') }))) return;
    editor.discard();
    onClose();
  };
  useAndroidHardwareBack(true, leave);

  return (
    <SlideUpScreen>
      <ModalFocusTrap label={t('chatInput.messageEditor')} style={styles.fill}>
        <KeyboardDismissArea style={[styles.page, { paddingTop: top || 15, paddingBottom: keyboardInset }]}>
          <View style={styles.header}>
            <IconButton icon="chevron-back" label={t('common.back')} onPress={leave} size={24} />
            <Text accessibilityRole="header" numberOfLines={1} style={styles.title}>
              {t('chatInput.messageEditor')}
            </Text>
            <PressableElement
              label={t('chatInput.previewMarkdown')}
              aria-pressed={isPreview}
              onPress={() => setPreview(!isPreview)}
              style={[styles.preview, isPreview && styles.previewOn]}
            >
              <Ionicons name={isPreview ? 'eye-off-outline' : 'eye-outline'} size={18} color={palette.white} />
              <Text style={styles.previewText}>{t(`chatInput.${isPreview ? 'edit' : 'preview'}Markdown`)}</Text>
            </PressableElement>
          </View>
          <EditorToolbar editor={editor} />
          {isPreview ? <Preview text={editor.text} /> : <Field editor={editor} />}
          <NoticeBanner editor={editor} />
          <Footer editor={editor} isTyping={keyboardInset > 0} onDone={() => onDone(editor.text)} />
        </KeyboardDismissArea>
      </ModalFocusTrap>
    </SlideUpScreen>
  );
}

/**
 * Mounted anew whenever the preview is switched off, so autofocus and the cursor placement below
 * run again on return.
 */
function Field({ editor: { text, cursor, type } }: { editor: MessageEditorControls }) {
  const { t } = useTranslation();
  // Keeps the length from the time of mounting. Using text.length directly in the effect would
  // rerun it on each change of length and pull the cursor away from an edit in the middle. A text
  // of 12 characters gives the empty selection 12 to 12, right behind the last one.
  const [end] = useState(text.length);
  const { field } = cursor;
  // Browsers put the cursor at the start of the text, but players want to continue at its end.
  useEffect(() => setFieldSelection(field.current, { start: end, end }), [field, end]);
  return (
    <TextInput
      {...hideFocusOutlineProps}
      ref={field}
      autoFocus
      multiline
      value={text}
      onChangeText={type}
      onSelectionChange={cursor.onSelectionChange}
      placeholder={t('chatInput.messageEditorPlaceholder')}
      placeholderTextColor={palette.whiteAlpha[60]}
      selectionColor={palette.pink[250]}
      accessibilityLabel={t('chatInput.messageEditor')}
      style={styles.field}
    />
  );
}

/**
 * Text made up only of spaces or line breaks counts as empty and shows the placeholder. Other text
 * is passed on untrimmed.
 */
function Preview({ text }: { text: string }) {
  const { t } = useTranslation();
  return (
    <ScrollView style={styles.fill} contentContainerStyle={styles.previewed}>
      {text.trim() ? (
        <CustomMarkdown autoWrapDialogue applyTextColors fontSize={18}>
          {text}
        </CustomMarkdown>
      ) : (
        <Text style={styles.empty}>{t('chatInput.previewEmpty')}</Text>
      )}
    </ScrollView>
  );
}

/**
 * Shows the editor's latest notice until it is closed or cleared. Any severity except 'success' is
 * styled as a failure and gets the role 'alert', which screen readers announce at once; 'status'
 * waits for a pause.
 */
function NoticeBanner({ editor: { notice, closeNotice } }: { editor: MessageEditorControls }) {
  const { t } = useTranslation();
  if (!notice) return null;
  const isGood = notice.severity === 'success';
  return (
    <View role={isGood ? 'status' : 'alert'} style={[styles.notice, isGood ? styles.good : styles.bad]}>
      <Ionicons name={isGood ? 'checkmark-circle' : 'alert-circle'} size={20} color={palette.white} />
      <Text style={styles.noticeText}>{notice.message}</Text>
      <IconButton icon="close" label={t('common.close')} onPress={closeNotice} size={18} />
    </View>
  );
}

interface FooterProps {
  editor: MessageEditorControls;
  /**
   * True while the keyboard takes up space; it adds the button that hides the keyboard and shrinks
   * the bottom padding.
   */
  isTyping: boolean;
  onDone: () => void;
}

function Footer({ editor, isTyping, onDone }: FooterProps) {
  const { t } = useTranslation();
  const { bottom } = useSafeAreaInsets();
  // Null shows the normal footer. Picking an entry in WritingAssistMenu stores its mode here, and
  // closing the form resets it.
  const [mode, setMode] = useState<WritingAssistMode | null>(null);
  // An open keyboard already covers the bottom safe area, so adding the inset would leave a gap.
  // With an inset of 34 the padding is 44 when the keyboard is closed and 10 when it is open.
  const room = { paddingBottom: isTyping ? 10 : 10 + bottom };
  // The form replaces the entire row, including Done, so the editor cannot be finished from the
  // footer until the form closes.
  if (mode) {
    return (
      <View style={[styles.footer, room]}>
        <WritingAssistInstructionForm editor={editor} mode={mode} onClose={() => setMode(null)} />
      </View>
    );
  }
  // The number shown is the string's length in UTF-16 units, so one emoji can count as two or
  // more. The empty flexible view after it pushes the remaining buttons to the right.
  return (
    <View style={[styles.footer, room]}>
      <WritingAssistMenu editor={editor} onPick={setMode} />
      <StyledText size="small">{editor.text.length}</StyledText>
      <View style={styles.fill} />
      {isTyping && (
        <IconButton
          icon={<MaterialCommunityIcons aria-hidden name="keyboard-close" size={22} color={palette.white} />}
          label={t('chatInput.dismissKeyboard')}
          onPress={Keyboard.dismiss}
        />
      )}
      <PillButton label={t('common.done')} height={44} onPress={onDone} />
    </View>
  );
}

/**
 * On wide screens the page stops growing at 1024 and stays centred.
 */
const styles = StyleSheet.create({
  fill: { flex: 1 },
  page: {
    flex: 1,
    alignSelf: 'center',
    width: '100%',
    maxWidth: 1024,
    cursor: 'auto',
  },
  header: { flexDirection: 'row', alignItems: 'center', gap: 4, height: 52, paddingLeft: 4, paddingRight: 12 },
  title: { ...TEXT_SIZES[18], flex: 1, color: palette.white, fontWeight: 'bold' },
  preview: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    height: 44,
    paddingHorizontal: 14,
    borderRadius: 99,
    borderWidth: 1,
    borderColor: palette.whiteAlpha[20],
  },
  previewOn: { borderColor: palette.blue[100], backgroundColor: palette.whiteAlpha[12] },
  previewText: { ...TEXT_SIZES[14], color: palette.white, fontWeight: '600' },
  field: {
    ...TEXT_SIZES[18],
    flex: 1,
    paddingHorizontal: 20,
    paddingVertical: 12,
    color: palette.white,
    textAlignVertical: 'top',
  },
  previewed: { paddingHorizontal: 20, paddingVertical: 12 },
  empty: { ...TEXT_SIZES[16], color: palette.whiteAlpha[60] },
  notice: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    marginHorizontal: 12,
    paddingLeft: 14,
    borderRadius: 12,
  },
  good: { backgroundColor: '#1C5B33' },
  bad: { backgroundColor: '#8A2430' },
  noticeText: { ...TEXT_SIZES[14], flex: 1, paddingVertical: 10, color: palette.white },
  footer: { flexDirection: 'row', alignItems: 'center', gap: 10, paddingHorizontal: 12, paddingTop: 10 },
});
