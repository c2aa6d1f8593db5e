import type { CharacterStates } from '@/types/chat';
import type { Message, MessageType } from '@/types/message';
import type { Store } from '../collections';
import type { Turn } from '../storyteller';
import { functionNames } from '../world/tools';
import { type Branch, messagesBefore, messagesOf, type Play, selectedChoice } from './records';

interface Ask {
  /** The reply that is to be written; without one, the story as it stands now. */
  message?: Message;
  mode?: MessageType;
  retryInstruction?: string;
}

/** What the storyteller is told about a story. */
export function turnOf(store: Store, branch: Branch, { message, mode = 'normal', retryInstruction }: Ask = {}): Turn {
  const { _chatId, play } = branch;
  const before = message ? messagesBefore(store, branch, message._id) : messagesOf(store, branch);
  const { storylineSnapshot: storyline, settings } = play;
  return {
    chatId: _chatId,
    storylineId: store.chats.need(_chatId)._storylineId,
    storyline: storyline!,
    settings,
    model: store.llms.get(play._llmId),
    player: personaOf(play),
    messages: before,
    mode: mode === 'retry' ? (message?.type ?? 'normal') : mode,
    instruction: retryInstruction,
    attempt: message?.choices.length ?? 0,
    functions: functionsOf(play),
    characterState: sheetsOf(before),
    tracks: tracksOf(store, play),
  };
}

/** What the storyteller may call: the functions the player has switched on, and those the story insists on. */
function functionsOf({ settings, storylineSnapshot }: Play): string[] {
  const { enabledTools = [], useCreatorFunctions } = settings;
  const ofStory = (useCreatorFunctions && storylineSnapshot?.toolSettings) || [];
  const chosen = ofStory.filter(({ toolId, mode }) => mode === 'required' || enabledTools.includes(toolId));
  const others = enabledTools.filter(id => !ofStory.some(({ toolId }) => toolId === id));
  return functionNames([...chosen, ...others.map(toolId => ({ toolId, instruction: null }))]);
}

function tracksOf(store: Store, { storylineSnapshot }: Play) {
  const soundtrack = store.playlists.get(storylineSnapshot?._musicPlaylistIds?.[0]);
  return (soundtrack?._trackIds ?? []).flatMap(id => store.tracks.get(id) ?? []);
}

function sheetsOf(messages: Message[]): CharacterStates | undefined {
  const last = messages.findLast(message => selectedChoice(message)?.characterState);
  return last && selectedChoice(last)?.characterState;
}

/** Whoever the player is at the moment: a persona of their own, somebody of the cast, somebody met on the way. */
function personaOf({ players, playerRoles, storylineSnapshot, storyCharacters }: Play) {
  const id = playerRoles?.[0]?._characterId;
  const own = players?.find(player => player._characterId === id)?.characterSnapshot;
  const met = [...(storylineSnapshot?.characterSnapshots ?? []), ...(storyCharacters ?? [])].find(
    ({ _id }) => _id === id,
  );
  const persona: { _id?: string; name?: string; description?: string } =
    own ?? met ?? players?.[0]?.characterSnapshot ?? {};
  return { _id: persona._id ?? '', name: persona.name ?? '', description: persona.description };
}
