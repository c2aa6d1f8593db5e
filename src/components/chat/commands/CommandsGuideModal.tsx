/*
 * Shows a searchable guide to the chat commands in a modal and hands the chosen command to the
 * callback that came with the open request. The outer component unpacks that request. The inner
 * one owns the search text and filters the command table again in every render. Commands that are
 * unavailable in the given context stay in the list but are disabled.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { ScrollView, StyleSheet, Text, TextInput, View } from 'react-native';
import { ChatCommandRow } from '@/components/chat/composer/ChatCommandRow';
import { IconButton } from '@/components/kit/IconButton';
import { useOpenModalRequest } from '@/components/kit/modal/useOpenModalRequest';
import { ReusableModal } from '@/components/kit/ReusableModal';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import { hideFocusOutlineProps } from '@/helpers/flow/hideFocusOutline';
import { isCommandAvailable } from '@/services/chat/commands/commands';
import { CHAT_COMMANDS, type ChatCommand, type ChatCommandContext } from '@/services/chat/commands/commandTable';
import { closeModal } from '@/services/dialogs';

export function CommandsGuideModal() {
  const { t } = useTranslation();
  // Null means that the modal is hidden, and the guide then gets no context and a callback that
  // does nothing. The casts below check nothing at run time, so the opener has to supply `ctx` and
  // `onSelect` in these shapes.
  const modal = useOpenModalRequest('chat-commands');
  return (
    <ReusableModal visible={modal !== null} autoHeight title={t('chatCommands.guide.title')} onClose={closeModal}>
      <Guide
        context={modal?.ctx as ChatCommandContext | undefined}
        onSelect={command => (modal?.onSelect as ((command: ChatCommand) => void) | undefined)?.(command)}
      />
    </ReusableModal>
  );
}

interface Props {
  context?: ChatCommandContext;
  /**
   * Choosing a command calls this and nothing more; the modal is not closed here.
   */
  onSelect: (command: ChatCommand) => void;
}

function Guide({ context, onSelect }: Props) {
  const { t } = useTranslation();
  const [search, setSearch] = useState('');
  // Lets readers type a command as they would in the chat: " /Roll " becomes "roll". One leading
  // slash is removed, and a slash alone leaves an empty query, which matches every command.
  const query = search.trim().toLowerCase().replace(/^\//, '');
  // Searches the translated texts as well as the name and aliases, so a word from the description
  // also finds a command. The fallback keeps the key of a missing translation out of the searched
  // text.
  const wordsOf = ({ name, aliases = [] }: ChatCommand) => {
    const texts = ['hint', 'description'].map(text => t(`chatCommands.list.${name}.${text}`, ''));
    return [name, ...aliases, ...texts].join(' ').toLowerCase();
  };
  // Matches anywhere in the text, so "ol" finds "roll" too. The order of the table is kept.
  const commands = CHAT_COMMANDS.filter(command => !query || wordsOf(command).includes(query));
  // The intro depends on the raw text and the filter on the cleaned query, so a single space hides
  // the intro but still lists everything. Handled taps let a row react to the first tap while the
  // keyboard is open.
  return (
    <View style={styles.guide}>
      <View style={styles.search}>
        <Ionicons name="search" size={18} color={palette.whiteAlpha[60]} />
        <TextInput
          {...hideFocusOutlineProps}
          value={search}
          onChangeText={setSearch}
          placeholder={t('chatCommands.guide.searchPlaceholder')}
          placeholderTextColor={palette.whiteAlpha[60]}
          accessibilityLabel={t('chatCommands.guide.searchPlaceholder')}
          autoCapitalize="none"
          autoCorrect={false}
          style={styles.field}
        />
        {search !== '' && (
          <IconButton
            icon="close-circle"
            label={t('common.clear')}
            onPress={() => setSearch('')}
            size={18}
            color={palette.whiteAlpha[70]}
          />
        )}
      </View>
      <ScrollView keyboardShouldPersistTaps="handled" style={styles.list}>
        {search === '' && <Text style={styles.text}>{t('chatCommands.guide.intro')}</Text>}
        {!commands.length && (
          <Text style={styles.text}>{t('chatCommands.guide.noMatch', { query: search.trim() })}</Text>
        )}
        {commands.map(command => (
          <ChatCommandRow
            key={command.name}
            command={command}
            disabled={!isCommandAvailable(command, context)}
            withAliases
            onPress={() => onSelect(command)}
          />
        ))}
        <Text style={[styles.text, styles.foot]}>{t('chatCommands.escapeHint')}</Text>
      </ScrollView>
    </View>
  );
}

/**
 * The list is as high as its rows up to 520, and scrolls beyond that.
 */
const styles = StyleSheet.create({
  guide: { paddingBottom: 12 },
  search: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    height: 46,
    marginHorizontal: 16,
    marginBottom: 8,
    paddingLeft: 14,
    borderRadius: 99,
    borderWidth: 1,
    borderColor: palette.whiteAlpha[15],
    backgroundColor: palette.whiteAlpha[6],
  },
  field: { flex: 1, height: '100%', color: palette.white, fontSize: TEXT_SIZES[16].fontSize },
  list: { maxHeight: 520 },
  text: { ...TEXT_SIZES[14], paddingHorizontal: 16, paddingVertical: 8, color: palette.whiteAlpha[70] },
  foot: TEXT_SIZES[12],
});
