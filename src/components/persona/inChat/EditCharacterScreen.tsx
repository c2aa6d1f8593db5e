/*
 * Screen for editing one character of a chat. It reads the route, loads the character, and shows a
 * sign-in view, a loader, an error or the editor depending on the result. Once there is a
 * character, the pictures and the text tabs work on the same shared state, and the text draft is
 * held at this level so that leaving the screen and deleting the character can take it into
 * account. Renaming, exporting and deleting are handled here as well. A wide layout puts pictures
 * and texts side by side, a narrow one stacks them in a single scroll view.
 */
import { Stack } from 'expo-router';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { SignedOutChat } from '@/components/chat/SignedOutChat';
import { BodyContainer } from '@/components/kit/BodyContainer';
import { useConfirmUnsavedLeave } from '@/components/kit/form/useConfirmUnsavedLeave';
import { IconButton } from '@/components/kit/IconButton';
import { LoadErrorMessage } from '@/components/kit/LoadErrorMessage';
import { PobbinLoader } from '@/components/kit/look/PobbinLoader';
import { PillButton } from '@/components/kit/PillButton';
import { useRouteParams } from '@/components/kit/useRouteParams';
import { useLayoutContext } from '@/components/layout/LayoutProvider';
import { DESKTOP_CONTENT_MAX_WIDTH } from '@/constants/layout';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import { getLocalisedField } from '@/helpers/text/localised';
import { deleteCharacter, exportCharacter } from '@/services/chat/people/chatCharacters';
import { askConfirmation, showMessage } from '@/services/dialogs';
import { goBack } from '@/services/goBack';
import { runWithLoadingLayer } from '@/services/runWithLoadingLayer';
import type { ChatCharacter } from '@/types/chat';
import { CharacterTabs } from './CharacterTabs';
import { ChatCharacterPictures } from './ChatCharacterPictures';
import { RenameCharacterDialog } from './RenameCharacterDialog';
import { type ChatCharacterState, useCharacterDrafts, useChatCharacter } from './useChatCharacter';

type Params = { _chatId: string; _characterId: string; type: string };

export function EditCharacterScreen() {
  const params = useRouteParams<Params>();
  // The key is built from all route values, so another chat, character or type mounts a new
  // editor. Drafts, the selected picture and open dialogs then cannot carry over from one
  // character to the next.
  return <Editor key={Object.values(params).join(' ')} {...params} />;
}

function Editor({ _chatId, _characterId, type }: Params) {
  const { t } = useTranslation();
  const who = useChatCharacter(_chatId, _characterId, type);
  if (who.isSignedOut) return <SignedOutChat />;
  // Comes before the error check, so a character already loaded stays on screen even if a later
  // request fails.
  if (who.character) return <Person {...{ _chatId, _characterId, type, who }} character={who.character} />;
  // Two cases count as not found: a 404, and a finished load that gave neither an error nor a
  // character. Other errors offer a retry, and the loader is left for a load still running.
  const isMissing = (who.error as { status?: number } | null)?.status === 404 || (!who.error && !who.isLoading);
  return (
    <BodyContainer>
      <Stack.Screen options={{ title: t('chatSettings.main.editCharacter') }} />
      <View style={styles.middle}>
        {isMissing ? (
          <Text style={styles.missing}>{t('characters.characterNotFound')}</Text>
        ) : who.error ? (
          <LoadErrorMessage error={who.error} retry={who.reload} />
        ) : (
          <PobbinLoader />
        )}
      </View>
    </BodyContainer>
  );
}

interface PersonProps extends Params {
  who: ChatCharacterState;
  character: ChatCharacter;
}

function Person({ _chatId, _characterId, type, who, character }: PersonProps) {
  const { t } = useTranslation();
  const { isWideLayout } = useLayoutContext();
  const { bottom } = useSafeAreaInsets();
  // Held here and not in the tabs, because the leave check and the deletion below need the draft
  // too.
  const editing = useCharacterDrafts(_chatId, _characterId, who);
  const [isNaming, setNaming] = useState(false);
  // Follows the draft: the hook is told about unsaved text as long as the draft differs from
  // untouched.
  useConfirmUnsavedLeave(editing.isTouched);

  const name = getLocalisedField(character, 'name') ?? '';
  // The chat may not be there yet. The defaults then give no players and no multiPersona, which
  // hides the delete button for a player.
  const { players = [], multiPersona } = who.chat ?? {};
  // Characters other than players can be deleted. A player can be deleted in a chat with several
  // personas, except the first one: with players A and B, B gets the button and A does not.
  const canGo = type !== 'player' || (multiPersona && players[0]?.character?._id !== _characterId);

  // Exports after a confirmation; the success message depends on the result of the loading layer.
  async function keep() {
    if (!(await askConfirmation({ message: t('editCharacter.exportConfirm') }))) return;
    if (await runWithLoadingLayer(() => exportCharacter(_chatId, _characterId)))
      showMessage(t('editCharacter.exportSuccess'));
  }
  async function remove() {
    if (!(await askConfirmation({ message: t('editCharacter.deleteConfirm', { name }) }))) return;
    // Drops the draft before the request, so that the leave check does not ask about unsaved text
    // when goBack runs after the deletion.
    editing.stop();
    // Leaves the screen only if the deletion succeeded; otherwise the user stays on the character.
    // The chat's path is given to goBack as the place to go.
    if (await runWithLoadingLayer(() => deleteCharacter(_chatId, _characterId, type))) goBack(`/chats/${_chatId}`);
  }

  // Built once and placed in either layout below, so both layouts show the same content with the
  // same props.
  const pictures = (
    <ChatCharacterPictures chatId={_chatId} characterId={_characterId} kind={type} who={who} character={character} />
  );
  const words = (
    <>
      <CharacterTabs who={who} character={character} editing={editing} />
      {canGo && (
        <PillButton
          quiet
          label={t('editCharacter.deleteCharacter')}
          labelStyle={styles.danger}
          onPress={remove}
          style={styles.remove}
        />
      )}
    </>
  );
  // The bottom inset is added to the fixed space, so the last button can scroll clear of the
  // system bar: an inset of 34 gives 74.
  const room = { paddingBottom: 40 + bottom };
  return (
    <BodyContainer>
      <Stack.Screen
        options={{
          title: name,
          // Exporting is offered for story characters without an exported id, so the button
          // disappears once the character carries one. Renaming is available for all types.
          headerRight: () => (
            <View style={styles.actions}>
              {type === 'story' && !character._exportedCharacterId && (
                <IconButton icon="download-outline" label={t('editCharacter.exportCharacter')} onPress={keep} />
              )}
              <IconButton icon="pencil" label={t('editCharacter.editName')} onPress={() => setNaming(true)} />
            </View>
          ),
        }}
      />
      {isWideLayout ? (
        <View style={styles.panes}>
          <ScrollView style={styles.side} contentContainerStyle={room}>
            {pictures}
          </ScrollView>
          <ScrollView keyboardShouldPersistTaps="handled" style={styles.main} contentContainerStyle={room}>
            {words}
          </ScrollView>
        </View>
      ) : (
        <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={room}>
          {pictures}
          {words}
        </ScrollView>
      )}
      {isNaming && (
        <RenameCharacterDialog
          name={name}
          onSave={async next => {
            // The dialog receives the result, so it can tell a saved name from a failed attempt.
            // The success message is shown here.
            const isSaved = await who.change({ name: next });
            if (isSaved) showMessage(t('editCharacter.saved'));
            return isSaved;
          }}
          onClose={() => setNaming(false)}
        />
      )}
    </BodyContainer>
  );
}

const styles = StyleSheet.create({
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: 24 },
  missing: { ...TEXT_SIZES[16], color: palette.whiteAlpha[80], textAlign: 'center' },
  actions: { flexDirection: 'row', paddingRight: 6 },
  panes: {
    flex: 1,
    flexDirection: 'row',
    width: '100%',
    maxWidth: DESKTOP_CONTENT_MAX_WIDTH,
    alignSelf: 'center',
  },
  side: { flex: 2, maxWidth: 460, borderRightWidth: 1, borderRightColor: palette.whiteAlpha[10] },
  main: { flex: 3 },
  remove: { marginHorizontal: 16, marginTop: 28 },
  danger: { color: palette.red[275] },
});
