/*
 * Fills the text area of a chat card with one of three things, in order of precedence: the archive
 * status, the way the story ended, or a preview of the latest message. The first that applies
 * returns early, so an archived chat shows its status even if it has ended. The ending and the
 * preview share one muted text style, which is built once for the current layout.
 */
import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import { endingTypeColors } from '@/helpers/story/storyEnding';
import { getLocalisedField } from '@/helpers/text/localised';
import { messagePreviewText } from '@/helpers/text/markdownToPlainText';
import { normalizeArchiveStatus } from '@/services/chat/branches';
import type { ChatInfo, HistoryEnding } from '@/types/chat';
import { ARCHIVE_STATUS_COLOUR, ARCHIVE_STATUS_ICONS_AND_LABELS } from './archiveStatusStyles';

interface Props {
  item: Pick<ChatInfo, 'history' | 'ending' | 'latestMessage'>;
  isDesktop: boolean;
}

export function ChatCardStatus({ item, isDesktop }: Props) {
  const { t } = useTranslation();
  const status = normalizeArchiveStatus(item.history?.archiveStatus);
  // Later styles win, so on a wide layout the text size 14 replaces the 12 of the base style while
  // colour and font stay.
  const quiet = [styles.preview, isDesktop && styles.widePreview];
  // Every status but 'hot' hides the ending and the message, and needs an icon and a badge in the
  // shared table.
  if (status !== 'hot') {
    const { icon, badge } = ARCHIVE_STATUS_ICONS_AND_LABELS[status];
    return (
      <View style={styles.line}>
        <MaterialIcons name={icon} size={16} color={ARCHIVE_STATUS_COLOUR} />
        <Text style={styles.status}>{t(badge)}</Text>
      </View>
    );
  }
  if (item.ending) return <Ending ending={item.ending} quiet={quiet} />;
  // The path points at the reply variant that was chosen: choiceIndex 2 reads
  // latestMessage.choices.2.content, and a missing message or index reads variant 0. The text then
  // goes through messagePreviewText before it is shown.
  const words = getLocalisedField(item, `latestMessage.choices.${item.latestMessage?.choiceIndex ?? 0}.content`);
  return (
    <Text numberOfLines={3} style={quiet}>
      {messagePreviewText(words)}
    </Text>
  );
}

/**
 * The type is used as the fallback text for its own label, so an ending type without a translation
 * appears as its raw name. Title and epilogue are optional; Boolean() turns an empty string into
 * false, because a bare string directly inside a View is an error in React Native.
 */
function Ending({ ending: { endingType, title, epilogue }, quiet }: { ending: HistoryEnding; quiet: object }) {
  const { t } = useTranslation();
  // Takes the first of the type's colours for both the flag and the label.
  const [color] = endingTypeColors(endingType);
  return (
    <View style={styles.ending}>
      <View style={styles.line}>
        <MaterialIcons name="flag" size={13} color={color} />
        <Text numberOfLines={1} style={[styles.ended, { color }]}>
          {`${t('chat.endedBadge')} · ${t(`chat.endingType.${endingType}`, endingType)}`}
        </Text>
      </View>
      {Boolean(title) && (
        <Text numberOfLines={1} style={styles.endingTitle}>
          {title}
        </Text>
      )}
      {Boolean(epilogue) && (
        <Text numberOfLines={2} style={[quiet, styles.epilogue]}>
          {epilogue}
        </Text>
      )}
    </View>
  );
}

/**
 * The ended style sets no colour because it depends on the ending type and is added at render
 * time. The epilogue style adds just the italics and relies on being placed after the muted style.
 */
const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: 5 },
  status: { ...TEXT_SIZES[13], color: ARCHIVE_STATUS_COLOUR, fontFamily: 'Roboto-Medium' },
  preview: { ...TEXT_SIZES[12], color: palette.blueGray[200], fontFamily: 'Roboto-Regular' },
  widePreview: TEXT_SIZES[14],
  ending: { gap: 2 },
  ended: { ...TEXT_SIZES[11], flexShrink: 1, fontFamily: 'Roboto-Bold', letterSpacing: 1 },
  endingTitle: { ...TEXT_SIZES[13], color: palette.white, fontFamily: 'Roboto-Bold' },
  epilogue: { fontStyle: 'italic' },
});
