/*
 * Lets the player change persona in chats that allow several. The button shows the active
 * persona's face and opens a modal list built from the chat in the store. Choosing a row closes
 * the list and, if the persona is a different one, starts the role switch. No local copy of the
 * choice is kept: the face and the checkmark are derived from the store's chat on each render.
 */
import portrait from '@assets/mystery-character.webp';
import mystery from '@assets/mystery-character-square.webp';
import Ionicons from '@expo/vector-icons/Ionicons';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { ScrollView, StyleSheet, Text } from 'react-native';
import { CharFaceAvatar } from '@/components/chat/CharFaceAvatar';
import { useChat } from '@/components/chat/ChatContext';
import { keepFieldFocusProps } from '@/components/kit/keyboard/textFieldKeyboard';
import { CROP_POSITION_FOR_FACES } from '@/components/kit/look/facePosition';
import { AnimatedModal } from '@/components/kit/modal/AnimatedModal';
import { Picture } from '@/components/kit/Picture';
import { PressableElement } from '@/components/kit/PressableElement';
import { Portal } from '@/components/layout/Portal';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import { useAppSelector } from '@/redux/store';
import { getActivePersona, listPlayablePersonas, type PlayablePersona } from '@/services/chat/people/personas';
import { doSwitchPlayerRole } from '@/services/chat/people/switchPersona';

export function PersonaPickerButton() {
  const { t } = useTranslation();
  const { chatId } = useChat();
  const chat = useAppSelector(state => state.chat.chatInfo);
  const userId = useAppSelector(({ auth }) => auth.user?._id);
  // Holds only whether the list is open; the list of personas is computed just while it is.
  const [isOpen, setOpen] = useState(false);
  // Placed after the hooks, because React needs the same hooks to run in the same order on every
  // render, even when the chat loads later or multiPersona changes.
  if (!chat?.multiPersona) return null;

  const active = getActivePersona(chat, userId);
  // Tries the active persona's avatar, then the cover of the first player's character; the button
  // falls back to the bundled portrait. Only null or undefined moves on to the cover, so an empty
  // avatar address leads directly to the portrait.
  const face = active?.avatarUrl ?? chat.players?.[0]?.characterSnapshot?.cover?.url;
  // Closes the list first, without waiting for the switch to finish. Picking the persona already
  // in use just closes it, which spares a needless switch; with no active persona, any pick goes
  // through.
  const pick = (persona: PlayablePersona) => {
    setOpen(false);
    if (persona._id !== active?._id) void doSwitchPlayerRole(chatId, persona);
  };
  return (
    <>
      <PressableElement
        {...keepFieldFocusProps}
        label={t('chatInput.switchPersona')}
        onPress={() => setOpen(true)}
        style={styles.button}
      >
        <Picture
          source={face ? { uri: face } : portrait}
          contentFit="cover"
          contentPosition={CROP_POSITION_FOR_FACES}
          style={styles.face}
        />
      </PressableElement>
      {isOpen && (
        <Portal layer="sheet">
          <AnimatedModal
            modal={{ onClose: () => setOpen(false), header: { title: t('chatInput.switchPersona') } }}
            style={styles.card}
          >
            <ScrollView accessibilityRole="radiogroup" style={styles.list}>
              {listPlayablePersonas(chat).map(persona => (
                <PersonaRow
                  key={persona._id}
                  persona={persona}
                  isActive={persona._id === active?._id}
                  onPress={() => pick(persona)}
                />
              ))}
            </ScrollView>
          </AnimatedModal>
        </Portal>
      )}
    </>
  );
}

/**
 * One choice of the radio group. It reports presses to the parent and keeps no selection itself.
 */
function PersonaRow({
  persona,
  isActive,
  onPress,
}: {
  persona: PlayablePersona;
  /**
   * Comes from comparing ids in the parent, so the mark follows the store's active persona rather
   * than the last tap. It drives the background, the checkmark and the checked state read by
   * screen readers.
   */
  isActive: boolean;
  onPress: () => void;
}) {
  // A missing or empty avatarUrl shows the square mystery picture at the same size of 28, so names
  // stay aligned.
  const { name, avatarUrl } = persona;
  return (
    <PressableElement
      label={name}
      accessibilityRole="radio"
      accessibilityState={{ checked: isActive }}
      onPress={onPress}
      style={[styles.row, isActive && styles.active]}
    >
      {avatarUrl ? <CharFaceAvatar uri={avatarUrl} size={28} /> : <Picture source={mystery} style={styles.nobody} />}
      <Text numberOfLines={1} style={styles.name}>
        {name}
      </Text>
      {isActive && <Ionicons name="checkmark" size={20} color={palette.blue[75]} />}
    </PressableElement>
  );
}

/**
 * The button is 44 wide for easy tapping, but margins of -6 on both sides make it take up only 32
 * in the row. The list scrolls once it reaches 400 or the card reaches 70% of its container.
 */
const styles = StyleSheet.create({
  button: { width: 44, height: 46, marginHorizontal: -6, alignItems: 'center', justifyContent: 'center' },
  face: {
    width: 28,
    height: 37,
    borderRadius: 8,
    borderWidth: 1,
    borderColor: palette.whiteAlpha[40],
  },
  card: {
    alignSelf: 'center',
    marginVertical: 'auto',
    width: 340,
    maxWidth: '92%',
    maxHeight: '70%',
    borderRadius: 20,
    backgroundColor: palette.navy[750],
  },
  list: { maxHeight: 400, marginBottom: 10 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 48, paddingHorizontal: 16 },
  active: { backgroundColor: palette.whiteAlpha[9] },
  nobody: { width: 28, height: 28, borderRadius: 99 },
  name: { ...TEXT_SIZES[15], flex: 1, color: palette.white },
});
