/*
 * Generates a new portrait for a chat character or edits an existing picture, depending on the
 * route. The character, the models and the persisted prompt are loaded side by side, and the
 * route's own values fill in for the picture until the character has arrived. Drawing sends the
 * prompt with the chosen model and hands the changed character back to the screen that opened this
 * one, or goes to the chat if there is none. Because a lost response does not mean that no picture
 * was made, the character is reloaded and compared before a request counts as failed or the same
 * prompt is sent again.
 */
import { Stack } from 'expo-router';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { SignedOutChat } from '@/components/chat/SignedOutChat';
import { ModelField } from '@/components/generation/ModelField';
import { StudioActions } from '@/components/generation/StudioActions';
import { BodyContainer } from '@/components/kit/BodyContainer';
import { Card } from '@/components/kit/form/Card';
import { SingleChoiceButtons } from '@/components/kit/form/ChoiceButtons';
import { EditInput } from '@/components/kit/form/EditInput';
import { EditSwitch } from '@/components/kit/form/EditSwitch';
import { usePersistedText } from '@/components/kit/form/usePersistedText';
import { LoadErrorMessage } from '@/components/kit/LoadErrorMessage';
import { Picture } from '@/components/kit/Picture';
import { Skeleton } from '@/components/kit/Skeleton';
import { Spinner } from '@/components/kit/Spinner';
import { useIsUnmounted } from '@/components/kit/useIsUnmounted';
import { useReturnSelectionToOpener } from '@/components/kit/useReturnSelectionToOpener';
import { useRouteParams } from '@/components/kit/useRouteParams';
import { useServerRecord } from '@/components/kit/useServerRecord';
import { palette } from '@/constants/palette';
import { api } from '@/helpers/net/api';
import { asStreamError, isConnectionLost } from '@/helpers/net/streamError';
import {
  chooseCharacterPictureModel,
  findCharacterPicture,
  findNewCharacterPicture,
} from '@/helpers/story/chatCharacter';
import { getLocalisedField } from '@/helpers/text/localised';
import { getModelPrice } from '@/helpers/text/prices';
import { generateCharacterPicture, loadChatCharacter } from '@/services/chat/people/chatCharacters';
import { showMessage } from '@/services/dialogs';
import { goBack } from '@/services/goBack';
import { showRequestError } from '@/services/requestErrors';
import { changeChatSettings } from '@/services/settings/chatSettings';
import type { ChangedCharacter } from '@/types/chat';
import type { GenerationModel } from '@/types/media';
import { useChatCharacter } from './useChatCharacter';

/**
 * Route values are strings, so the flags hold the text "true" and are compared with it. Anything
 * else, including a missing value, counts as off.
 */
type Params = {
  _chatId: string;
  _characterId: string;
  /** "true" generates a new portrait; otherwise an existing picture is edited. */
  generate?: string;
  _mediaId?: string;
  url?: string;
  compositionType?: string;
  appearanceMode?: string;
};

/**
 * Longest prompt in characters for each action. The keys match the action names, so the input can
 * look up its limit directly.
 */
const LIMIT = { generate: 2000, edit: 500 };

export function EditPictureScreen() {
  const { t } = useTranslation();
  const { bottom } = useSafeAreaInsets();
  const { _chatId: chatId, _characterId: id, _mediaId: mediaId, ...params } = useRouteParams<Params>();
  const action = params.generate === 'true' ? 'generate' : 'edit';
  const isEdit = action === 'edit';
  const isAppearance = params.appearanceMode === 'true';

  const who = useChatCharacter(chatId, id, '');
  const { value: character, chat } = who;
  // Keyed by the action, because generating and editing ask for different model lists. A response
  // without data becomes an empty list, which hides the model field instead of leaving its
  // skeleton up.
  const models = useServerRecord<GenerationModel[]>({
    key: action,
    load: async signal =>
      (await api.get<GenerationModel[]>('/image-generation/models', { params: { actions: action }, signal })).data ??
      [],
  });
  // May be missing when no opener is waiting for a result; finish then navigates by itself.
  const handBack = useReturnSelectionToOpener<ChangedCharacter>();
  const isUnmounted = useIsUnmounted();

  // A new portrait starts from the character's description, cut to what the input allows: 2600
  // characters become 2000. An edit starts empty, since it needs instructions and not a
  // description.
  const start = isEdit ? '' : (getLocalisedField(character, 'description') ?? '').slice(0, LIMIT.generate);
  // The key contains chat, character and picture, so texts for different pictures are kept apart.
  // A new portrait has no picture id and uses the key with an empty ending.
  const prompt = usePersistedText(`draw_${chatId}_${id}_${mediaId ?? ''}`, start);
  const [pickedId, setPickedId] = useState<string>();
  const [replaces, setReplaces] = useState(false);
  const [cutsOut, setCutsOut] = useState(true);
  const [isBusy, setBusy] = useState(false);
  /** Prompt of a request whose response was lost; its picture may still arrive. */
  const [unanswered, setUnanswered] = useState<string | null>(null);

  const known = mediaId && character ? findCharacterPicture(character, mediaId) : undefined;
  // The lookup can return a picture other than the one asked for. Comparing the ids discards it,
  // so the preview and the type below never describe the wrong picture.
  const own = known?._id === mediaId ? known : undefined;
  // The loaded picture has priority; the route's URL lets the preview appear before the character
  // is loaded.
  const url = own?.url ?? params.url;
  // The background switch applies to editing a foreground picture, and not when the result is to
  // be an appearance.
  const isCutOut = isEdit && !isAppearance && (own?.compositionType ?? params.compositionType) === 'foreground';
  const model = chooseCharacterPictureModel(models.value ?? [], { pickedId, isEdit, settings: chat?.settings });
  // An edit sends one picture along with the prompt and a generation sends none, and the price is
  // worked out with that count.
  const priceOf = (one: GenerationModel) => getModelPrice(one, { inputImageCount: isEdit ? 1 : 0 });

  // In edit mode the choice is also saved in the chat's settings, without waiting for the result.
  // For a new portrait it applies to this screen alone.
  function choose({ _id }: GenerationModel) {
    setPickedId(_id);
    // The selected model is used for this picture, even if saving it for later pictures fails.
    if (isEdit && chat) void changeChatSettings(chatId, { _mediaEditModelId: _id });
  }

  async function draw() {
    const text = prompt.text.trim();
    // Rejects a blank prompt, a second press during a running request, and an edit without a
    // picture id. The last check is what makes the non-null assertion on mediaId below hold.
    if (!text || isBusy || (isEdit && !mediaId)) return;
    setBusy(true);
    // Absent for a new portrait. The background is kept when the picture is a foreground and the
    // switch is off; for other pictures the flag is false, whatever the switch says.
    const edits = isEdit
      ? { mediaId: mediaId!, isAppearance, replaces, keepsBackground: isCutOut && !cutsOut }
      : undefined;
    try {
      // Applies when the same text is sent again after a lost response: the earlier picture may
      // have arrived since, and is then used without a new request. A changed prompt skips this
      // and goes straight to a new generation.
      const late = text === unanswered ? await findMade() : null;
      finish(late ?? (await generateCharacterPicture(chatId, id, { prompt: text, modelId: model?._id, edits })));
    } catch (error) {
      const isLost = isConnectionLost(asStreamError(error));
      // Looks straight away in case the picture was finished before the connection broke. Other
      // errors come with an answer, so there is nothing to search for.
      const made = isLost ? await findMade() : null;
      // Returning here still runs the finally block, so the busy state is cleared on this path
      // too.
      if (made) return finish(made);
      // Remembers the text only for a lost response. After any other error null is stored, so
      // pressing again sends a normal request.
      setUnanswered(isLost ? text : null);
      showRequestError(error, { chatId, changeModel: true });
    } finally {
      setBusy(false);
    }
  }
  /** If only the response was lost, the picture may exist, and must not be paid for twice. */
  async function findMade(): Promise<ChangedCharacter | null> {
    // A failed reload counts as nothing found, so the error reported to the user is the one from
    // the drawing and not from this lookup.
    const now = await loadChatCharacter(chatId, id).catch(() => null);
    // Compares the character this screen holds with the one just loaded. Without a character to
    // compare with, a new picture cannot be recognised and the result is null.
    return now && character && findNewCharacterPicture(character, now) ? { character: now } : null;
  }
  // Shared end for a direct answer and for a picture found later. The prompt is forgotten here and
  // not earlier, so the text survives a failed attempt.
  function finish(made: ChangedCharacter) {
    prompt.forget();
    showMessage(t(isEdit ? 'editCharacter.imageEdited' : 'editCharacter.imageGenerated'));
    // The user may have left while the picture was being made. The message is still shown, but
    // navigating now would move them away from wherever they are.
    if (isUnmounted()) return;
    if (handBack) handBack(made);
    else goBack(`/chats/${chatId}`);
  }

  // Used both as the screen title and as the label of the action button.
  const title = t(isEdit ? 'editCharacter.editImage' : 'editCharacter.generateImage');
  if (who.isSignedOut) return <SignedOutChat />;
  return (
    <BodyContainer>
      <Stack.Screen options={{ title }} />
      {who.error && !character ? (
        <LoadErrorMessage error={who.error} retry={who.reload} />
      ) : (
        <ScrollView
          keyboardShouldPersistTaps="handled"
          contentContainerStyle={[styles.page, { paddingBottom: 32 + bottom }]}
        >
          {isEdit && (
            <View style={styles.preview}>
              {url ? (
                <Picture
                  alt={own?.description || t('storyMedia.image')}
                  source={{ uri: url }}
                  contentFit="contain"
                  style={StyleSheet.absoluteFill}
                />
              ) : (
                <Spinner />
              )}
            </View>
          )}
          <Card>
            <EditInput
              title={t(isEdit ? 'editCharacter.editInstructions' : 'editCharacter.portraitPrompt')}
              value={prompt.text}
              onChangeText={prompt.setText}
              minHeight={isEdit ? 96 : 160}
              inputProps={{
                multiline: true,
                editable: !isBusy,
                maxLength: LIMIT[action],
                placeholder: t(
                  isEdit ? 'editCharacter.editImagePlaceholder' : 'editCharacter.portraitPromptPlaceholder',
                ),
              }}
            />
            {isEdit && (
              <SingleChoiceButtons
                title={t('editCharacter.editType')}
                options={[
                  { key: 'new', title: t('editCharacter.editTypeNew') },
                  { key: 'replace', title: t('editCharacter.editTypeReplace') },
                ]}
                value={replaces ? 'replace' : 'new'}
                onChange={key => setReplaces(key === 'replace')}
                note={t(replaces ? 'editCharacter.editTypeReplaceDescription' : 'editCharacter.editTypeNewDescription')}
                disabled={isBusy}
                inLine
              />
            )}
            {models.value
              ? models.value.length > 0 && (
                  <ModelField
                    label={t('editCharacter.model')}
                    models={models.value}
                    model={model ?? null}
                    onSelect={choose}
                    priceOf={priceOf}
                    disabled={isBusy || models.value.length < 2}
                  />
                )
              : !models.error && <Skeleton width="100%" height={56} borderRadius={12} />}
            {isCutOut && (
              <EditSwitch
                title={t('editCharacter.autoRemoveBg')}
                tooltip={t('editCharacter.autoRemoveBgDescription')}
                value={cutsOut}
                onValueChange={setCutsOut}
                disabled={isBusy}
              />
            )}
          </Card>
          <StudioActions
            label={title}
            busyLabel={t(isEdit ? 'editCharacter.editing' : 'editCharacter.generating')}
            icon={isEdit ? 'create-outline' : 'sparkles-outline'}
            busy={isBusy}
            disabled={!prompt.text.trim() || (isEdit && !url)}
            onPress={draw}
          />
        </ScrollView>
      )}
    </BodyContainer>
  );
}

/**
 * The preview's two limits agree with its 3:4 ratio: a width of 285 gives a height of 285 × 4 / 3
 * = 380. Changing one of the three values means adjusting the others.
 */
const styles = StyleSheet.create({
  page: { gap: 20, padding: 16 },
  preview: {
    width: '100%',
    maxWidth: 285,
    maxHeight: 380,
    aspectRatio: 3 / 4,
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    borderRadius: 16,
    backgroundColor: palette.whiteAlpha[6],
  },
});
