/*
 * Compares each streamed state of a reply with the one before and passes on what has changed:
 * character sheets, music, new characters and picture positions. The reader remembers the last
 * state, so each reply needs its own. Characters are added to the chat info in the store, which is
 * read anew for each addition.
 */
import { setCharacterState, setChatInfo, setPicturesWaitingForText } from '@/redux/chatSlice';
import { store } from '@/redux/store';
import { handleMusicSnapshot } from '@/services/sound/storyMusic';
import type { MessageChoice } from '@/types/message';
import type { StoryCharacter } from '@/types/snapshots';
import { isSameId } from '../messages/messages';

/**
 * A missing known list makes every arrival new; a missing arrived list gives an empty result.
 */
const newcomers = (known: readonly { _id: string }[] | undefined, arrived: readonly StoryCharacter[] | undefined) =>
  (arrived ?? []).filter(({ _id }) => !known?.some(one => isSameId(one._id, _id)));

/** Every stream event repeats all data of the reply, so only the differences are processed. */
export function createReplyUpdateReader(chatId: string) {
  let last: Partial<MessageChoice> = {};

  return (choice: MessageChoice) => {
    // Objects are compared by reference, so an equal but newly created one counts as news. An
    // absent field never does.
    const isNews = (field: keyof MessageChoice) => Boolean(choice[field]) && choice[field] !== last[field];
    const news = {
      sheets: isNews('characterState') && Object.keys(choice.characterState!).length > 0,
      music: isNews('musicSnapshot'),
      people: isNews('newStoryCharacters'),
      cast: isNews('joinedCastCharacters'),
      pictures: isNews('mediaSnapshots'),
    };
    // Must follow the comparisons above, which would otherwise compare the reply with itself.
    last = choice;
    if (news.sheets) store.dispatch(setCharacterState({ state: choice.characterState!, choiceId: choice._id }));
    if (news.music) playMusic(chatId, choice);
    if (news.people) addStoryCharacters(choice);
    if (news.cast) addCast(choice);
    // Records how much text existed when the pictures arrived: with 120 characters written, `at`
    // is 120, and without text it is 0.
    if (news.pictures)
      store.dispatch(setPicturesWaitingForText({ choiceId: choice._id, at: choice.content?.length ?? 0 }));
  };
}

function playMusic(chatId: string, { musicSnapshot }: MessageChoice) {
  console.log('[chatMusicControl] snapshot arrived:', musicSnapshot!.action, musicSnapshot!.title);
  const storyline = store.getState().chat.chatInfo?.storylineSnapshot;
  handleMusicSnapshot(musicSnapshot!, chatId, storyline?.title ?? null, storyline?._musicPlaylistIds?.[0] ?? null);
}

function addStoryCharacters({ newStoryCharacters }: MessageChoice) {
  const { chatInfo } = store.getState().chat;
  if (!chatInfo) return;
  const added = newcomers(chatInfo.storyCharacters, newStoryCharacters);
  if (added.length) {
    store.dispatch(setChatInfo({ ...chatInfo, storyCharacters: [...(chatInfo.storyCharacters ?? []), ...added] }));
  }
}

/**
 * Reads the store again, so characters that `addStoryCharacters` has just added are kept when the
 * chat info is replaced.
 */
function addCast({ joinedCastCharacters }: MessageChoice) {
  const { chatInfo } = store.getState().chat;
  const storyline = chatInfo?.storylineSnapshot;
  if (!chatInfo || !storyline) return;
  const added = newcomers(storyline.characterSnapshots, joinedCastCharacters);
  if (!added.length) return;
  // Empty ids are dropped before `String` could turn them into text such as "null". Converting
  // before the `Set` lets ids of different types with the same text merge into one.
  const ids = [...(storyline._characterIds ?? []), ...added.map(({ _id }) => _id)].filter(Boolean).map(String);
  store.dispatch(
    setChatInfo({
      ...chatInfo,
      storylineSnapshot: {
        ...storyline,
        characterSnapshots: [...(storyline.characterSnapshots ?? []), ...added],
        _characterIds: [...new Set(ids)],
      },
    }),
  );
}
