/*
 * An editor for the text of one chat message, shown while a 'message-edit' request is open. The
 * typed text lives in a hook that also keeps a draft in window storage under the message's id, so
 * unfinished text can come back when the same message is edited again. Saving hands the text to
 * the request's onClose, and its answer decides whether the draft is dropped or the editor is
 * unlocked for another try. The cross, the Cancel button and Android's back button share one
 * cancel path, which asks first when the text was changed.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { useEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, TextInput, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { IconButton } from '@/components/kit/IconButton';
import { KeyboardDismissArea } from '@/components/kit/keyboard/KeyboardDismissArea';
import { useKeyboardHeight } from '@/components/kit/keyboard/useKeyboardHeight';
import { AnimatedModal } from '@/components/kit/modal/AnimatedModal';
import { useAndroidHardwareBack } from '@/components/kit/modal/useAndroidHardwareBack';
import { useOpenModalRequest } from '@/components/kit/modal/useOpenModalRequest';
import { PillButton } from '@/components/kit/PillButton';
import { PressableElement } from '@/components/kit/PressableElement';
import { palette } from '@/constants/palette';
import { TEXT_SIZES, TEXT_STYLES } from '@/constants/textSizes';
import { windowStorage } from '@/helpers/device/window/windowStorage';
import { setToast } from '@/redux/appSlice';
import { useAppDispatch } from '@/redux/store';
import { straightenQuotes } from '@/services/chat/writing/textEdits';
import { copyTextAndShowResult } from '@/services/copyTextAndShowResult';
import { confirmDiscardChanges } from '@/services/dialogs';
import type { MessageChoice } from '@/types/message';
import type { ModalRequest } from '@/types/requests';

/** The component that opened the dialog saves the text. */
export function MessageEditModal() {
  // The editor is mounted only while there is a request, so its state is built anew from the
  // message after each closing.
  const modal = useOpenModalRequest('message-edit');
  return modal && <MessageEdit modal={modal} />;
}

function MessageEdit({ modal }: { modal: ModalRequest }) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const { top, bottom } = useSafeAreaInsets();
  const keyboard = useKeyboardHeight();
  const { text, setText, isSaving, save, cancel } = usePersistedEdit(modal);
  // The flag is false during a save, in line with the cross and the Cancel button, which are
  // disabled then.
  useAndroidHardwareBack(!isSaving, cancel);

  async function copy() {
    // An empty field leaves the clipboard as it is, and the toast appears only when the copy
    // reports success.
    if (!text) return;
    if (await copyTextAndShowResult(text)) dispatch(setToast({ message: t('chat.copiedToClipboard') }));
  }
  // The keyboard height replaces the bottom inset instead of adding to it: a keyboard of 300 over
  // an inset of 34 gives a padding of 300, and without a keyboard it is 34. Quotes are
  // straightened on each change, so the field, the draft and the saved text hold the same
  // characters.
  return (
    <AnimatedModal modal={modal} disableBackdropDismiss label={t('messageEdit.title')} style={styles.layer}>
      <KeyboardDismissArea style={[styles.page, { paddingTop: top, paddingBottom: keyboard || bottom }]}>
        <View style={styles.column}>
          <View style={styles.header}>
            <Ionicons name="create-outline" size={22} color={palette.pink[250]} />
            <Text accessibilityRole="header" numberOfLines={1} style={styles.title}>
              {t('messageEdit.title')}
            </Text>
            <IconButton
              icon="close"
              label={t('common.close', 'Close')}
              onPress={cancel}
              size={24}
              disabled={isSaving}
              style={styles.close}
            />
          </View>
          <View style={styles.info}>
            <Ionicons name="information-circle-outline" size={18} color={palette.blue[100]} />
            <Text style={styles.infoText}>{t('messageEdit.description')}</Text>
          </View>
          <TextInput
            multiline
            accessibilityLabel={t('messageEdit.title')}
            placeholder={t('messageEdit.placeholder')}
            placeholderTextColor={palette.blueGray[300]}
            selectionColor={palette.pink[250]}
            value={text}
            onChangeText={typed => setText(straightenQuotes(typed))}
            style={styles.field}
          />
          <View style={styles.foot}>
            <PressableElement onPress={copy} style={styles.copy}>
              <Ionicons aria-hidden name="copy-outline" size={18} color={palette.white} />
              <Text style={styles.copyText}>{t('common.copy')}</Text>
            </PressableElement>
            <PillButton {...small} quiet label={t('common.cancel')} disabled={isSaving} onPress={cancel} />
            <PillButton {...small} label={t('common.save')} busy={isSaving} onPress={save} />
          </View>
        </View>
      </KeyboardDismissArea>
    </AnimatedModal>
  );
}

function usePersistedEdit({ data, onClose }: ModalRequest) {
  // A request without data gives an empty starting text instead of throwing.
  const { _id, content = '' } = (data ?? {}) as Partial<MessageChoice>;
  const place = `message_edit_${_id}`;
  // Remembers which content the text was last taken from, to notice when the message changes under
  // the open editor.
  const [known, setKnown] = useState(content);
  const [text, setText] = useState(content);
  const [isSaving, setSaving] = useState(false);
  // Setting state during render makes React render again at once, before the old text is shown. If
  // the content goes from 'Hi' to 'Hello', both states become 'Hello' and the next pass finds no
  // difference, which ends the loop. Text typed until then is replaced in the field.
  if (known !== content) {
    setKnown(content);
    setText(content);
  }
  // The draft arrives after the first render and then replaces the message's content. Only null
  // means there is no draft, so one that was cleared to nothing is restored too. It uses setText
  // directly, as the stored text need not be written back.
  useEffect(() => {
    void windowStorage.get(place).then(stored => stored !== null && setText(stored));
  }, [place]);

  function type(typed: string) {
    setText(typed);
    windowStorage.set(place, typed);
  }
  // The question depends on the difference from the message, not on typing, so a restored draft
  // that differs also asks. Declining keeps both editor and draft. Otherwise the draft goes first,
  // and onClose without a text tells the opener that nothing is to be saved.
  async function cancel() {
    if (text !== content && !(await confirmDiscardChanges())) return;
    windowStorage.remove(place);
    onClose?.();
  }
  async function save() {
    // A second press during a save must not hand the text over twice.
    if (isSaving) return;
    setSaving(true);
    try {
      // Only an explicit false counts as a failure, so an opener that returns nothing has saved.
      // The draft is removed after the answer, never before. This return skips the reset below,
      // which keeps the buttons locked while the dialog goes away.
      if ((await onClose?.(text)) !== false) return windowStorage.remove(place);
    } catch (error) {
      // An error ends like the answer false: the draft stays and the editor is unlocked.
      console.error('The message could not be saved:', error);
    }
    setSaving(false);
  }
  return { text, setText: type, isSaving, save, cancel };
}

/**
 * Both pills may shrink, so long translated labels still fit beside the copy button.
 */
const small = { height: 44, style: { flexShrink: 1 } } as const;

/**
 * The automatic right margin of the copy button pushes the two pills to the other end of the row.
 */
const styles = StyleSheet.create({
  layer: StyleSheet.absoluteFill,
  page: { flex: 1, alignItems: 'center', backgroundColor: palette.navy[900], cursor: 'auto' },
  column: { flex: 1, gap: 12, width: '100%', maxWidth: 800, padding: 16, paddingTop: 4 },
  header: { flexDirection: 'row', alignItems: 'center', gap: 10, minHeight: 52 },
  title: { ...TEXT_STYLES.title, flex: 1 },
  close: { marginRight: -10 },
  info: { flexDirection: 'row', gap: 10, padding: 12, borderRadius: 12, backgroundColor: palette.blueAlpha[8] },
  infoText: { ...TEXT_SIZES[13], flex: 1, color: palette.whiteAlpha[80] },
  field: {
    ...TEXT_SIZES[16],
    flex: 1,
    padding: 16,
    borderRadius: 16,
    borderWidth: 1,
    borderColor: palette.whiteAlpha[15],
    backgroundColor: palette.whiteAlpha[4],
    color: palette.white,
    textAlignVertical: 'top',
  },
  foot: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  copy: { minHeight: 44, flexDirection: 'row', alignItems: 'center', gap: 8, marginRight: 'auto' },
  copyText: { ...TEXT_SIZES[14], color: palette.white },
});
