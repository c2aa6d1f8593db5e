/*
 * Handles the requests with which a player reads and changes the characters inside one chat:
 * texts, voice, pictures, live state, export and paid images. The handlers start with
 * `requireUnchangedChat`, whose chat or branch the later steps work on. Lasting edits go through
 * `changeCharacterCopy`, while the state of the current scene goes through `saveCharacterSheet` on
 * the branch. Both image routes end in `generateCharacterImage`, which hands a price, a `paint`
 * step and a `keep` step to `createPaidMedia`.
 */
import { priceOfModelUse } from '@/helpers/text/prices';
import type { GenerationModel, MediaEntry, MediaRecord } from '@/types/media';
import { type Call, defineApiArea } from '../../kit/area';
import { badRequest, notFound } from '../../kit/errors';
import { fields, flag, list, oneOf, optional, optionalOrNull, shortText, textUpTo, title } from '../../kit/shape';
import type { LiveSheet } from '../../src/types/snapshots';
import { createPaidMedia } from '../media/paidMedia';
import { imageModels } from '../seed';
import { findUsableVoice } from '../speech/usableVoice';
import { requireEnoughCredit } from '../users/balance';
import {
  addCharacterPictures,
  applyTextChangesToCharacterCopy,
  changeCharacterCopy,
  getCharacterCopyForPlayer,
  removeCharacterPicture,
  requireCharacterPicture,
  toCharacterCover,
} from './characterCopies';
import { chatInfo } from './chatInfo';
import { createGenerationPrice } from './paying';
import { saveCharacterSheet } from './people';
import { discardCharacterDescriptionChanges, requireUnchangedChat } from './records';
import { characterSheetShape as sheet } from './sheetShape';
import type { StoredCharacterCopy, StoredChat } from './types';

const prose = textUpTo(20_000);
/**
 * Applies to new images, and to edits whose source has no stored width or height.
 */
const SIZE = { width: 768, height: 1024 };

export const chatCharacterRoutes = defineApiArea(({ get, post, put }) => {
  get('chats/:chatId/characters/:characterId', ({ params, ...call }) => {
    const { chat } = requireUnchangedChat(call, params.chatId);
    return getCharacterCopyForPlayer(call.store, chat, params.characterId);
  });

  put(
    'chats/:chatId/characters/:characterId',
    {
      body: {
        promptDescription: optional(prose),
        characterNote: optional(textUpTo(2000)),
        exampleDialogue: optional(prose),
        name: optional(title(100)),
        _ttsVoiceId: optionalOrNull(shortText),
        _coverId: optional(shortText),
        _addMediaIds: optional(list(shortText, 10)),
        _addMediaCompositionType: optional(oneOf('appearance')),
        mediaDescription: optional(fields({ _mediaId: shortText, description: textUpTo(500) })),
        _deleteMediaId: optional(shortText),
      },
    },
    ({ params, body, ...call }) => {
      const { store, user } = call;
      const { chat, branch } = requireUnchangedChat(call, params.chatId);
      const id = params.characterId;
      const { _ttsVoiceId, _coverId, _addMediaIds, _addMediaCompositionType, mediaDescription, _deleteMediaId } = body;
      const { promptDescription, characterNote, exampleDialogue } = body;
      // A name that was sent but trims to nothing is refused, so "   " fails. A body without a
      // name gives undefined and passes.
      const name = body.name?.trim();
      if (name === '') throw badRequest('Please enter a name.');
      // This view serves the checks below. They run before the first write, so a request with an
      // unknown picture or voice ends without having changed half of the character.
      const seen = getCharacterCopyForPlayer(store, chat, id);
      const cover = _coverId && requireCharacterPicture(seen, _coverId);
      for (const picture of [mediaDescription?._mediaId, _deleteMediaId])
        if (picture) requireCharacterPicture(seen, picture);
      const voice = findUsableVoice(store, user._id, _ttsVoiceId);
      // Null and undefined both pass this check but differ later: null stores an empty list of
      // voices, while undefined leaves the voices alone.
      if (_ttsVoiceId && !voice) throw notFound('This voice');
      return store.together(() => {
        // The player's text replaces all changes that the story has made to the description.
        if (promptDescription !== undefined) discardCharacterDescriptionChanges(store, branch, id);
        // The changes are worked out from the `copy` given to the callback. `seen` only supplies
        // the checked pictures, including the one for a new cover.
        return changeCharacterCopy(call, chat, id, copy => {
          const changes: Partial<StoredCharacterCopy>[] = [
            applyTextChangesToCharacterCopy(copy, { name, promptDescription, characterNote, exampleDialogue }),
            _ttsVoiceId !== undefined ? { voices: voice ? [voice] : [] } : {},
            cover ? { cover: toCharacterCover(cover) } : {},
            _addMediaIds?.length ? addCharacterPictures(store, user, copy, _addMediaIds, _addMediaCompositionType) : {},
          ];
          // When two entries set the same key, the later one wins, so the order of `changes`
          // matters.
          const next = Object.assign({}, ...changes) as Partial<StoredCharacterCopy>;
          // The description is applied to the copy merged with `next`, because the same request
          // may have added pictures. Using `copy` alone would write back the old list and lose
          // them.
          if (mediaDescription) {
            const { _mediaId, description } = mediaDescription;
            next.media = withPicture({ ...copy, ...next }, _mediaId, { description: description.trim() });
          }
          // Deletion comes last and also sees the merged copy, so it takes account of pictures,
          // descriptions and a cover set by this request. Its keys are spread over `next` and win.
          return _deleteMediaId ? { ...next, ...removeCharacterPicture({ ...copy, ...next }, _deleteMediaId) } : next;
        });
      });
    },
  );

  put(
    'chats/:chatId/characters/:characterId/active-appearance',
    { body: { _messageChoiceId: shortText, _mediaId: shortText } },
    ({ params, body, ...call }) => {
      const { chat, branch } = requireUnchangedChat(call, params.chatId);
      // Called for its check only: the picture must belong to this character before the sheet may
      // point to it.
      requireCharacterPicture(getCharacterCopyForPlayer(call.store, chat, params.characterId), body._mediaId);
      const activeAppearance = { _mediaId: body._mediaId };
      return saveCharacterSheet(call, branch, params.characterId, { activeAppearance });
    },
  );

  put(
    'chats/:chatId/message-choices/:choiceId/character-state',
    {
      body: {
        characterId: shortText,
        characterState: fields<LiveSheet>({
          stats: optional(sheet.stats),
          skills: optional(sheet.skills),
          inventory: optional(sheet.inventory),
          custom: optional(sheet.custom),
          activeAppearance: optional(fields({ _mediaId: shortText })),
        }),
      },
    },
    ({ params, body: { characterId, characterState }, ...call }) => {
      const { branch } = requireUnchangedChat(call, params.chatId);
      // The spread comes second, so a `custom` that was sent replaces the undefined one. If it was
      // left out, the key is still present with the value undefined, unlike the other omitted
      // parts of the sheet.
      return saveCharacterSheet(call, branch, characterId, { custom: undefined, ...characterState }, params.choiceId);
    },
  );

  /** Saves a character that the story has invented as one of the player's own characters. */
  post('chats/:chatId/characters/:characterId/export', ({ params, ...call }) => {
    const { store, user } = call;
    const { chat } = requireUnchangedChat(call, params.chatId);
    // The named fields are copied one by one into the new character. Of the remainder in `copy`,
    // only the cover, pictures, voices and export id are used, so a new field has to be added here
    // by hand to be exported.
    const { _id, name, gender, ageGroup, description, promptDescription, exampleDialogue, ...copy } =
      getCharacterCopyForPlayer(store, chat, params.characterId);
    // Finds the result of an earlier export. If the store still returns it, exporting again adds
    // nothing; if not, a new character is made and its id replaces the old one.
    const made = copy._exportedCharacterId && store.characters.get(copy._exportedCharacterId);
    // `storyCharacters` leaves out newcomers who belong to the cast, so those are refused here
    // too.
    if (!chatInfo(call, chat).storyCharacters?.some(one => one._id === _id))
      throw badRequest('Only characters created by the story can be saved as your own.');
    if (!made) {
      // Each description stands in for the other when that one is null or undefined. With only a
      // `promptDescription` of "A tall smith", both fields get this text.
      const own = store.characters.add({
        _userId: user._id,
        name,
        gender,
        ageGroup,
        description: description ?? promptDescription,
        promptDescription: promptDescription ?? description,
        exampleDialogue,
        cover: copy.cover,
        media: copy.media?.map(withoutWish),
        voices: copy.voices,
        visibility: 'private',
      });
      // This id is what lets the next export find the character instead of adding a second one.
      changeCharacterCopy(call, chat, _id, () => ({ _exportedCharacterId: own._id }));
    }
    return chatInfo(call, chat);
  });

  post(
    'chats/:chatId/characters/:characterId/generate-media',
    { once: 'meanwhile', body: { prompt: textUpTo(2000), _imageGenModelId: optional(shortText) } },
    ({ params, body, ...call }) => {
      const { chat } = requireUnchangedChat(call, params.chatId);
      // The copy itself isn't needed here. A failed lookup ends the request before an image is
      // priced or drawn.
      getCharacterCopyForPlayer(call.store, chat, params.characterId);
      const model = modelFor('generate', body._imageGenModelId);
      return generateCharacterImage(call, chat, params.characterId, { prompt: body.prompt, model });
    },
  );

  post(
    'chats/:chatId/characters/:characterId/edit-media',
    {
      once: 'meanwhile',
      body: {
        _mediaId: shortText,
        editPrompt: textUpTo(500),
        appearanceMode: optional(flag),
        _imageGenModelId: optional(shortText),
        replaceOriginal: optional(flag),
        removeBackground: optional(flag),
      },
    },
    ({ params, body, ...call }) => {
      const { chat } = requireUnchangedChat(call, params.chatId);
      const from = requireCharacterPicture(
        getCharacterCopyForPlayer(call.store, chat, params.characterId),
        body._mediaId,
      );
      // An edit that doesn't mention the background has it removed, provided the source is marked
      // as foreground. An appearance edit keeps its background even if the request asks for
      // removal.
      const { appearanceMode, replaceOriginal, removeBackground = true } = body;
      return generateCharacterImage(call, chat, params.characterId, {
        prompt: body.editPrompt,
        model: modelFor('edit', body._imageGenModelId),
        from,
        isInPlace: replaceOriginal,
        isAppearance: appearanceMode,
        cutsOut: removeBackground && !appearanceMode && from.compositionType === 'foreground',
      });
    },
  );
});

/** Removes prompts typed in the chat from an exported image, because the character may be published later. */
const withoutWish = ({ imagePrompt, description, ...picture }: MediaEntry): MediaEntry => ({
  ...picture,
  ...(description !== imagePrompt && { description }),
});

/**
 * Returns a new list in the same order. Fields that `change` doesn't mention stay as they were, an
 * unknown id changes nothing, and a missing list gives an empty one.
 */
const withPicture = ({ media = [] }: StoredCharacterCopy, id: string, change: Partial<MediaEntry>) =>
  media.map(one => (one._id === id ? { ...one, ...change } : one));

/**
 * Without an id, the first model in `imageModels` that supports the action is taken, so the order
 * of that list sets the default. A known model that lacks the action is refused just like an
 * unknown one.
 */
function modelFor(action: 'generate' | 'edit', id: string | undefined) {
  const model = imageModels.find(one => one.actions?.includes(action) && (!id || one._id === id));
  if (!model) throw notFound('This model');
  return model;
}

/**
 * `from` separates an edit from a new image: it decides the price, the judging, the purpose and
 * the references. `isInPlace` has no effect without it.
 */
interface Order {
  prompt: string;
  model: GenerationModel;
  from?: MediaEntry;
  /** The new image replaces the old one. */
  isInPlace?: boolean;
  /**
   * Stores the result as an appearance, whatever type the source has.
   */
  isAppearance?: boolean;
  cutsOut?: boolean;
}

/**
 * The blank prompt, the credit and, for edits, the judgement are dealt with first, so a refused
 * request doesn't reach `createPaidMedia` and nothing is drawn for it.
 */
async function generateCharacterImage(
  call: Omit<Call, 'params' | 'body'>,
  chat: StoredChat,
  id: string,
  { model, from, isInPlace, isAppearance, cutsOut, ...order }: Order,
) {
  const { files, artist, pace } = call;
  const prompt = order.prompt.trim();
  if (!prompt) throw badRequest('Please describe the image.');
  // A new image takes all the defaults. An edit keeps the size and type of its source: one of 512
  // by 512 is drawn at 512 by 512 again, not at 768 by 1024.
  const { width = SIZE.width, height = SIZE.height, compositionType: type = 'foreground' } = from ?? {};
  const compositionType = isAppearance ? 'appearance' : type;
  // The source of an edit counts as one input image, so an edit and a new image may cost different
  // amounts with the same model.
  const amount = priceOfModelUse(model, { kind: 'picture', inputImageCount: from ? 1 : 0 });
  requireEnoughCredit(call.store, call.user._id, createGenerationPrice(model, amount));
  // Only edits can be rejected, because a new character must always get an image.
  if (from) await artist.judge({ prompt, references: from.url ? [from.url] : [], composition: compositionType });
  // Shared by the media record and the entry in the character copy, so that both say the same. The
  // description starts out equal to the prompt; `withoutWish` uses this equality to drop it on
  // export, while a description that the player has rewritten is kept.
  const shown = { width, height, compositionType, description: prompt, imagePrompt: prompt };

  // For a cut-out, the full drawing is saved first because `cutOut` works from its url. The url of
  // the second file is then the one returned.
  const paint = async () => {
    await pace.wait(1500);
    const drawn = await artist.draw({
      prompt,
      width,
      height,
      composition: compositionType,
      references: from?.url ? [from.url] : [],
      isSomebody: true,
      isPainted: model.premium,
    });
    const url = await files.save('gallery', 'webp', drawn);
    return { url: cutsOut ? await files.save('gallery', 'webp', await artist.cutOut(url)) : url };
  };
  // Pictures are read from the copy inside the callback, since the player may have changed them
  // while the image was being drawn.
  const keep = ({ _id, url }: MediaRecord) => {
    const picture: MediaEntry = { _id, url, ...shown };
    return changeCharacterCopy(call, chat, id, copy => {
      const { media = [], cover } = copy;
      // If the source has been removed in the meantime, there is nothing to replace, and the edit
      // is added as a new picture instead of being lost.
      const isKnown = from && media.some(one => one._id === from._id);
      // A new picture goes to the front of the list. It becomes the cover only when the copy has
      // no cover with a url.
      if (!isInPlace || !isKnown)
        return { media: [picture, ...media], ...(!cover?.url && { cover: toCharacterCover(picture) }) };
      // The entry keeps its old `_id`, so the cover comparison below still matches, and notes the
      // new record as `mediaId`. Replacing entry a with record b gives `_id` a and `mediaId` b; a
      // later edit then names b as its reference.
      const next = { ...picture, _id: from._id, mediaId: _id, hidden: false };
      return {
        media: withPicture(copy, from._id, next),
        ...(cover?._id === from._id && { cover: toCharacterCover(next) }),
      };
    });
  };
  const picture = {
    kind: 'picture',
    model,
    amount,
    purposeType: from ? 'media-edit' : 'image-generation',
    references: { _chatId: chat._id },
    record: shown,
    source: { prompt, ...(from && { _referenceMediaIds: [from.mediaId ?? from._id] }) },
    keep,
  } as const;
  return (await createPaidMedia(call, picture, paint)).kept;
}
