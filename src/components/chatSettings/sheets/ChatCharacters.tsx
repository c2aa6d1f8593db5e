/*
 * Lists the people of a chat, grouped into personas, cast and story characters, and offers the
 * actions that suit each of them. The chat supplies the people, while their sheets are combined
 * with the live state in the Redux store, which is loaded here if nobody has read it yet. Each
 * person becomes a card: pressing it opens a menu built by optionsFor and run by choose, and its
 * sheet button opens the modal. Actions go to services, the router or the dialogs, so the list
 * itself holds only what is unfolded or open.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { type Href, router } from 'expo-router';
import { type ReactNode, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import type { MainSectionProps } from '@/components/chatSettings/main/mainSettingProps';
import { PillButton } from '@/components/kit/PillButton';
import { PressableElement } from '@/components/kit/PressableElement';
import { useServerRecord } from '@/components/kit/useServerRecord';
import { i18n } from '@/config/i18n';
import { palette } from '@/constants/palette';
import { TEXT_SIZES, TEXT_STYLES } from '@/constants/textSizes';
import type texts from '@/locales/en.json';
import { useAppSelector } from '@/redux/store';
import { loadCharacterSheets } from '@/services/chat/people/chatCharacters';
import {
  addCharacterToChat,
  enableMultiPersona,
  markChatCharacterAsExtra,
  removeCharacterFromChat,
  setChatCharacterDisabled,
} from '@/services/chat/people/participants';
import { getActivePersona } from '@/services/chat/people/personas';
import { doSwitchPlayerRole } from '@/services/chat/people/switchPersona';
import { askConfirmation, askSelection } from '@/services/dialogs';
import { pick } from '@/services/pickerNavigation';
import type { Character } from '@/types/character';
import type { ChatInfo } from '@/types/chat';
import { CharacterCard } from './CharacterCard';
import { CharacterSheetModal } from './CharacterSheetModal';
import {
  hasStoryCharacterSheets,
  isCharacterSheetFilled,
  sheetsByCharacter,
  summarizeCharacterSheet,
} from './characterSheetSummary';
import { type ListedChatCharacter, listChatCharacters } from './listChatCharacters';

/**
 * Split from People so that the hooks there can rely on a chat being present.
 */
export function ChatCharacters({ chatInfo, ...props }: MainSectionProps) {
  return chatInfo && <People {...props} chat={chatInfo} />;
}

function People({ chat, settings, prevPath }: Omit<MainSectionProps, 'chatInfo'> & { chat: ChatInfo }) {
  const { t } = useTranslation();
  const userId = useAppSelector(({ auth }) => auth.user?._id);
  const live = useLiveSheets(chat);
  const [isFolded, setFolded] = useState(true);
  // Holds the person and not the sheet; the sheet is looked up when the modal is rendered.
  const [open, setOpen] = useState<ListedChatCharacter | null>(null);

  const { _id: chatId, multiPersona = false, storylineSnapshot } = chat;
  const schema = storylineSnapshot?.statSchema;
  const { personas, cast, met, extras } = listChatCharacters(chat);
  // The persona this user is playing now, which multi-persona mode marks as current and does not
  // offer to play again.
  const own = getActivePersona(chat, userId)?._id;
  // With no story sheets the map is empty, so the lookups below give undefined and the cards are
  // drawn without sheet data.
  const sheets = hasStoryCharacterSheets(chat) ? sheetsByCharacter(chat, live) : {};
  const isOff = ({ characterId = '' }: ListedChatCharacter) =>
    Boolean(chat._disabledCharacterIds?.includes(characterId));

  const card = (person: ListedChatCharacter) => {
    const sheet = sheets[person.sheetId];
    // Story characters need more than a filled sheet: without stats or custom notes they get no
    // sheet button. For the other kinds a filled sheet is enough.
    const isReadable =
      isCharacterSheetFilled(sheet) && (person.kind !== 'story' || sheet.stats?.length || sheet.custom?.trim());
    // The function canPlay is declared further down, which works because card first runs in the
    // returned JSX, when both exist.
    const options = optionsFor(person, { chatId, prevPath, isOff: isOff(person), canPlay: canPlay(person) });
    // An empty list of options leaves out onPress, so the card never opens an empty menu. The
    // current mark needs multi-persona mode and a real id; otherwise two missing ids would compare
    // as equal.
    return (
      <CharacterCard
        key={person.sheetId}
        person={person}
        figures={summarizeCharacterSheet(sheet, schema)}
        isCurrent={multiPersona && person.characterId !== undefined && person.characterId === own}
        isDisabled={isOff(person)}
        onPress={options.length ? () => void choose(options, person.name) : undefined}
        onSheet={isReadable ? () => setOpen(person) : undefined}
      />
    );
  };
  const canPlay = ({ characterId }: ListedChatCharacter) =>
    multiPersona && characterId !== undefined && characterId !== own;
  const askToPlaySeveral = async () => {
    // Nothing is switched on unless the user accepts the warning.
    if (await askConfirmation({ message: t('chatSettings.main.multiPersonaWarning') }))
      await enableMultiPersona(chatId);
  };
  const add = async () => {
    // Waits for the search page to hand back a character; if none comes back, the chat stays as it
    // is.
    const character = await pick<Character>('/characters/search');
    if (character) await addCharacterToChat(chatId, character._id);
  };
  // The mode button or its "on" label appears only with prompt version 2. The story heading shows
  // if either met or extra characters exist, so the fold is never left without a title. Folded
  // extras are not rendered at all, but their number stays visible in the label.
  return (
    <View style={styles.people}>
      <Heading title={t('chatSettings.main.protagonist')}>
        {settings.promptVersion === 2 &&
          (multiPersona ? (
            <View style={styles.isOn}>
              <Ionicons aria-hidden name="people" size={16} color={palette.green[300]} />
              <Text style={styles.isOnText}>{t('chatSettings.main.multiPersonaMode')}</Text>
            </View>
          ) : (
            <PillButton quiet height={40} label={t('chatSettings.main.multiPersonaMode')} onPress={askToPlaySeveral} />
          ))}
      </Heading>
      {personas.map(card)}
      <Heading title={t('chatSettings.main.characters')}>
        <PillButton quiet height={40} label={t('chatSettings.main.add')} onPress={add} />
      </Heading>
      {cast.map(card)}
      {met.length + extras.length > 0 && (
        <Heading title={t('chatSettings.main.storyCharacters')}>
          <Ionicons aria-hidden name="sparkles" size={18} color={palette.pink[250]} />
        </Heading>
      )}
      {met.map(card)}
      {extras.length > 0 && (
        <PressableElement
          accessibilityState={{ expanded: !isFolded }}
          onPress={() => setFolded(!isFolded)}
          style={styles.fold}
        >
          <Ionicons
            aria-hidden
            name={isFolded ? 'chevron-forward' : 'chevron-down'}
            size={18}
            color={palette.blue[100]}
          />
          <Text style={styles.foldText}>{`${t('chatSettings.main.extraCharacters')} (${extras.length})`}</Text>
        </PressableElement>
      )}
      {!isFolded && extras.map(card)}
      {open && (
        <CharacterSheetModal
          chatId={chatId}
          characterId={open.sheetId}
          name={open.name}
          sheet={sheets[open.sheetId] ?? {}}
          schema={schema ?? []}
          onClose={() => setOpen(null)}
        />
      )}
    </View>
  );
}

/** The chat screen also loads the character sheets, but it may not be open below this page. */
function useLiveSheets(chat: ChatInfo) {
  const sheets = useAppSelector(state => state.chat.characterState);
  // A null choice id is taken to mean that no state has been read yet.
  const isRead = useAppSelector(state => state.chat.characterStateChoiceId !== null);
  // Once a state is in the store, the request is switched off, so it isn't loaded a second time
  // when the chat screen has already done so.
  useServerRecord({
    key: chat._id,
    enabled: hasStoryCharacterSheets(chat) && !isRead,
    load: signal => loadCharacterSheets(chat._id, signal),
  });
  // The sheets come from the store and not from the request, so later updates there reach the
  // cards too.
  return sheets;
}

const Heading = ({ title, children }: { title: string; children?: ReactNode }) => (
  <View style={styles.heading}>
    <Text accessibilityRole="header" style={styles.title}>
      {title}
    </Text>
    {children}
  </View>
);

/**
 * One entry of the menu. The key is both the name of its translation and the value that identifies
 * the choice, so it must be unique within a menu.
 */
interface Way {
  key: keyof typeof texts.chatSettings.main;
  run: () => unknown;
  destructive?: boolean;
}

interface Standing {
  chatId: string;
  prevPath: string;
  isOff: boolean;
  canPlay: boolean;
}

/**
 * Entries whose condition fails become false and are filtered out at the end, which keeps the
 * order fixed. A story character who is enabled and not an extra gets edit, mark as extra, disable
 * and delete; a player persona other than the current one gets play, snapshot and edit in
 * multi-persona mode.
 */
function optionsFor(person: ListedChatCharacter, { chatId, prevPath, isOff, canPlay }: Standing): Way[] {
  const { kind, characterId: id, name, extra } = person;
  // The actions all need an id, so a person without one gets no menu.
  if (!id) return [];
  const ways: (Way | false)[] = [
    canPlay && {
      key: 'playAsCharacter',
      run: () => doSwitchPlayerRole(chatId, { _id: id, name, avatarUrl: null, characterType: kind }),
    },
    kind !== 'story' && {
      key: 'viewSnapshot',
      run: () => router.push(`/characters/${id}?snapshotType=chat-snapshot-${kind}` as Href),
    },
    {
      key: 'editCharacter',
      run: () => router.push(`${prevPath}/edit-character?_characterId=${id}&type=${kind}` as Href),
    },
    kind === 'story' && {
      key: extra ? 'unmarkExtra' : 'markExtra',
      // Sends the opposite of the current mark, in step with the key chosen above it. Enabling and
      // disabling work the same way.
      run: () => markChatCharacterAsExtra(chatId, id, !extra),
    },
    kind !== 'player' && {
      key: isOff ? 'enableCharacter' : 'disableCharacter',
      run: () => setChatCharacterDisabled(chatId, id, !isOff),
    },
    kind !== 'player' && {
      key: 'deleteCharacter',
      destructive: true,
      // The check above has ruled out 'player', so the kind fits the narrower type that
      // askToRemove accepts.
      run: () => askToRemove(chatId, id, kind, name),
    },
  ];
  return ways.filter(way => way !== false);
}

async function askToRemove(chatId: string, id: string, kind: 'character' | 'story', name: string) {
  // Uses the i18n instance directly because hooks can't be called outside a component.
  const message = i18n.t('editCharacter.deleteConfirm', { name });
  if (await askConfirmation({ message })) await removeCharacterFromChat(chatId, id, kind);
}

async function choose(ways: readonly Way[], title: string) {
  // The run functions stay behind; the dialog gets only what it has to display.
  const options = ways.map(({ key, destructive }) => ({ key, title: i18n.t(`chatSettings.main.${key}`), destructive }));
  const key = await askSelection({ title, options });
  // If the answer matches no entry, as when nothing was chosen, nothing runs.
  await ways.find(way => way.key === key)?.run();
}

const styles = StyleSheet.create({
  people: { gap: 10 },
  heading: {
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 12,
    marginTop: 8,
    paddingHorizontal: 4,
  },
  title: { ...TEXT_STYLES.title, flexShrink: 1 },
  isOn: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  isOnText: { ...TEXT_SIZES[14], color: palette.green[300], fontFamily: 'Roboto-Medium' },
  fold: { minHeight: 44, flexDirection: 'row', alignItems: 'center', gap: 8, paddingHorizontal: 4 },
  foldText: { ...TEXT_SIZES[15], color: palette.blue[100], fontFamily: 'Roboto-Medium' },
});
