/*
 * Holds the state of the dialog in which the player chooses a persona and a name before a story
 * starts. The initial choice is made once; if only an id is known, the character is loaded after
 * mounting. Picks go through `take`, which loads incomplete characters first and ends in `choose`,
 * with one tracker making sure that a slow load can't replace a newer choice. `start` and `giveUp`
 * call the server and report the outcome through `onClose`.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { DEFAULT_PLAYER_NAME } from '@/constants/defaultPlayerName';
import { showSystemAlert } from '@/helpers/device/systemAlert';
import { createLatestLoadTracker } from '@/helpers/flow/latestLoad';
import { api } from '@/helpers/net/api';
import { userErrorMessage } from '@/helpers/net/errorText';
import { deleteRecordIfExists } from '@/helpers/net/retries';
import { getLocalisedField } from '@/helpers/text/localised';
import { setLoading } from '@/redux/appSlice';
import { useAppDispatch, useAppSelector } from '@/redux/store';
import { pick } from '@/services/pickerNavigation';
import { isStoryAlreadyStarted } from '@/services/storyline/startStory';
import type { Character } from '@/types/character';
import type { ChatInfo } from '@/types/chat';
import type { ModalRequest } from '@/types/requests';
import { chooseInitialPersona, isFullCharacterLoaded } from './personaRules';

const tell = (error: unknown) => showSystemAlert(userErrorMessage(error));

export function usePersonaSetup({ data, onClose }: ModalRequest) {
  const chat = data as ChatInfo;
  const dispatch = useAppDispatch();
  const user = useAppSelector(({ auth }) => auth.user);
  const personas = useAppSelector(({ chat: { chatInfo } }) => chatInfo?.storylineSnapshot?.personaSnapshots);
  const wantedId = useAppSelector(({ chat: { setupInfo } }) => setupInfo?._personaCharacterId);
  // Computed on the first render only, so later changes in the store don't replace what the player
  // has chosen since.
  const [first] = useState(() => chooseInitialPersona({ wantedId, personas, user }));
  const [newest] = useState(createLatestLoadTracker);
  const [picked, setPicked] = useState<Character | null>(typeof first === 'string' ? null : first);
  const [typed, setTyped] = useState<string | null>(null);
  // True from the first render if a character must be fetched, before the effect has begun the
  // request.
  const [isLoading, setIsLoading] = useState(typeof first === 'string');
  const [isStarting, setIsStarting] = useState(false);

  const persona: Character = picked ?? { _id: '', name: DEFAULT_PLAYER_NAME };
  const ownName = getLocalisedField(persona, 'name') ?? '';
  // Null means that the player hasn't typed, so the persona's name is shown. An empty string
  // counts as typed, which lets the field be cleared without the name jumping back.
  const name = typed ?? (picked ? ownName : '');

  function choose(character: Character) {
    // Gives up a load still under way; otherwise a slower, earlier pick could overwrite this one.
    newest.leave();
    setIsLoading(false);
    setPicked(character);
    setTyped(null);
  }
  async function fetchAndChoose(id: string) {
    const turn = newest.begin();
    setIsLoading(true);
    try {
      const { data: character } = await api.get<Character>(`characters/${id}`, { signal: turn.signal });
      if (turn.isNewest()) choose(character);
    } catch (error) {
      // An overtaken request fails silently, because the loading state now belongs to the newer
      // one.
      if (!turn.isNewest()) return;
      setIsLoading(false);
      tell(error);
    }
  }
  function take(character: Character) {
    // A character without an id is ignored, since there would be nothing to fetch.
    if (character._id) isFullCharacterLoaded(character) ? choose(character) : void fetchAndChoose(character._id);
  }
  const begin = useEffectEvent(() => typeof first === 'string' && void fetchAndChoose(first));
  useEffect(() => {
    begin();
    return newest.leave;
  }, [newest]);

  // `candidates` puts the player's default character before the story's personas. `page` for
  // persona c1 is `/storylines/s1/characters/c1` if story s1 suggests it, otherwise
  // `/characters/c1`.
  return {
    persona,
    isPicked: picked !== null,
    name,
    /** The name that the story will use for the player. */
    calledName: name.trim() || ownName,
    isLoading,
    isStarting,
    candidates: [...(user?.defaultCharacter ? [user.defaultCharacter] : []), ...(personas ?? [])],
    isOwn: Boolean(user && persona._userId === user._id),
    /** Personas suggested by the story have no page of their own. */
    page: `${personas?.some(({ _id }) => _id === persona._id) ? `/storylines/${chat._storylineId}` : ''}/characters/${persona._id}`,
    setName: setTyped,

    pick: take,
    async openPicker() {
      const character = await pick<Character>('/characters/search');
      if (character) take(character);
    },
    createNew: () => onClose?.('custom-persona'),

    async start() {
      setIsStarting(true);
      try {
        // A name of only spaces trims to an empty string and falls back to the persona's own name.
        // The empty id of an unpicked persona becomes undefined.
        const who = { _characterId: persona._id || undefined, personaName: name.trim() || ownName };
        await api.post(`chats/${chat._id}/start`, who);
        onClose?.('start');
      } catch (error) {
        // A story that has already started counts as success. `isStarting` is reset only after
        // other errors, so the controls stay disabled while the dialog closes.
        if (isStoryAlreadyStarted(error)) return onClose?.('start');
        setIsStarting(false);
        tell(error);
      }
    },
    async giveUp() {
      dispatch(setLoading(true));
      try {
        await deleteRecordIfExists(`chats/${chat._id}/histories/${chat._chatHistoryId}?cancelSetup=true`);
        onClose?.('cancel');
      } catch (error) {
        // A started story can no longer be cancelled here, so the dialog closes as if the player
        // had started it.
        if (isStoryAlreadyStarted(error)) onClose?.('start');
        else tell(error);
      } finally {
        dispatch(setLoading(false));
      }
    },
  };
}

export type PersonaSetupState = ReturnType<typeof usePersonaSetup>;
