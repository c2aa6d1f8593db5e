/*
 * Shows one branch of a chat as a row: on the left its title, status and personas, which open it
 * when pressed, and on the right what can be done with it. The archive status decides the right
 * side, and the row itself changes nothing: every press goes to a callback from the parent.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { PressableElement } from '@/components/kit/PressableElement';
import { Spinner } from '@/components/kit/Spinner';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import { getLocalisedField } from '@/helpers/text/localised';
import { isBranchStatusChanging, normalizeArchiveStatus } from '@/services/chat/branches';
import type { ChatHistory } from '@/types/chat';
import { BranchTitle } from '../BranchPickerRow';
import { ChatCardStatus } from '../ChatCardStatus';

interface Props {
  branch: ChatHistory;
  storyTitle?: string;
  isCurrent: boolean;
  onPress: () => void;
  /**
   * Called from rows that are neither archived nor changing; archived rows call `onRestore` and
   * `onDelete` directly instead of opening a menu.
   */
  onOptions: () => void;
  onRestore: () => void;
  onDelete: () => void;
}

export function BranchRow({ branch, storyTitle, isCurrent, onPress, onOptions, onRestore, onDelete }: Props) {
  const { t } = useTranslation();
  const { archiveStatus, chatSnapshot, latestMessage, ending } = branch;
  // A player without a name yields an empty array, which `flatMap` drops: names "Ann", none and
  // "Bo" give ["Ann", "Bo"]. Without a snapshot the list is empty and the persona line is left
  // out.
  const personas = (chatSnapshot?.players ?? []).flatMap(
    player => getLocalisedField(player, 'characterSnapshot.name') || [],
  );
  // The status is normalised before the comparison, so don't compare the raw `archiveStatus` here.
  const isArchived = normalizeArchiveStatus(archiveStatus) === 'archived';
  // A branch on its way between statuses is tested first and gets a spinner in place of buttons,
  // so no second action can be started from its row meanwhile. The words stay pressable in every
  // status; being archived merely dims them.
  return (
    <View style={[styles.row, isCurrent && styles.current]}>
      <PressableElement onPress={onPress} style={[styles.words, isArchived && styles.away]}>
        <BranchTitle history={branch} storyTitle={storyTitle} isCurrent={isCurrent} />
        <ChatCardStatus item={{ history: { archiveStatus }, latestMessage, ending }} isDesktop={false} />
        {personas.length > 0 && (
          <Text numberOfLines={1} style={styles.personas}>
            {t('chatSettings.main.persona')} {personas.join(', ')}
          </Text>
        )}
      </PressableElement>
      {isBranchStatusChanging(branch) ? (
        <View style={styles.button}>
          <Spinner color={palette.pink[250]} />
        </View>
      ) : isArchived ? (
        <View>
          <PressableElement label={t('chatSettings.history.restore')} onPress={onRestore} style={styles.button}>
            <MaterialIcons name="unarchive" size={22} color={palette.white} />
          </PressableElement>
          <PressableElement label={t('common.delete')} onPress={onDelete} style={styles.button}>
            <MaterialIcons name="delete-outline" size={22} color={palette.red[275]} />
          </PressableElement>
        </View>
      ) : (
        <PressableElement label={t('chatSettings.history.moreOptions')} onPress={onOptions} style={styles.button}>
          <Ionicons name="ellipsis-vertical" size={20} color={palette.white} />
        </PressableElement>
      )}
    </View>
  );
}

/**
 * `minWidth: 0` lets long titles shrink instead of pushing the buttons out of the row. The spinner
 * sits in the same 48 by 48 box as a button, so the words keep their width when the status
 * changes.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    borderRadius: 16,
    borderWidth: 1,
    borderColor: palette.whiteAlpha[12],
    backgroundColor: palette.whiteAlpha[4],
  },
  current: { borderColor: palette.blueAlpha[90], backgroundColor: 'rgba(105,26,208,0.18)' },
  words: { flex: 1, minWidth: 0, gap: 6, paddingLeft: 14, paddingVertical: 14 },
  away: { opacity: 0.7 },
  personas: { ...TEXT_SIZES[12], color: palette.blue[100] },
  button: { width: 48, height: 48, alignItems: 'center', justifyContent: 'center' },
});
