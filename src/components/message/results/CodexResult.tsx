/*
 * Shows a codex entry as a header that opens and closes its text, with tags for updates and
 * spoilers. Whether it is open depends on the card until the reader presses the header, and on the
 * reader from then on. The open text may be followed by `Edits`, a section of its own with the old
 * and new wording of each change. A masked entry can't be pressed and is covered by the
 * placeholder.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { type ComponentProps, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { PressableElement } from '@/components/kit/PressableElement';
import { CustomMarkdown } from '@/components/kit/richText/CustomMarkdown';
import { palette } from '@/constants/palette';
import { TEXT_SIZES, TEXT_STYLES } from '@/constants/textSizes';
import type { CodexCard } from '@/services/message/results/resultCards';
import type { CodexCategory } from '@/types/functions';
import { MessageSectionHeader } from '../MessageSectionHeader';
import { RollingDicePlaceholder } from './RollingDicePlaceholder';

type Icon = ComponentProps<typeof Ionicons>['name'];

/**
 * The `Record` type makes the compiler demand an icon for each `CodexCategory`, so a new category
 * needs an entry here too.
 */
const ICONS: Readonly<Record<CodexCategory, Icon>> = {
  lore: 'book-outline',
  character: 'person-outline',
  location: 'location-outline',
  faction: 'shield-outline',
  item: 'cube-outline',
  event: 'calendar-outline',
  rule: 'scale-outline',
  record: 'journal-outline',
  quest: 'flag-outline',
  achievement: 'trophy-outline',
  relationship: 'heart-outline',
  technology: 'hardware-chip-outline',
  creature: 'paw-outline',
  ability: 'flash-outline',
  document: 'mail-outline',
};

interface Props {
  card: CodexCard;
  /**
   * Undefined if the caller found no category for the entry; the header then shows the book icon.
   */
  category: CodexCategory | undefined;
  masked: boolean;
}

export function CodexResult({ card, category, masked }: Props) {
  const { t } = useTranslation();
  const { title, content, tokens, hidden, readOut, spoiler, isUpdate, wasRead, edits } = card;
  // Null until the reader presses the header. Up to then the entry follows the card's fields, even
  // if they change between renders.
  const [opened, setOpen] = useState<boolean | null>(null);
  // A hidden entry stays closed whatever this state holds. Otherwise an untouched entry is open if
  // it was read out and isn't a spoiler. With `readOut` and `spoiler` both true it starts closed,
  // and the first press sets `opened` to true.
  const isOpen = !hidden && (opened ?? (readOut && !spoiler));
  // An update loses its frame while it is closed and gets it back once opened. A masked card keeps
  // its frame, so that the placeholder covers a card of the usual shape.
  const isAside = isUpdate && !isOpen && !masked;
  // On a hidden entry the lock replaces the category icon, and the chevron is dropped because
  // there is nothing to open. An empty title falls back to a general label.
  return (
    <View style={[styles.card, isAside && styles.aside]}>
      <PressableElement
        accessibilityState={{ expanded: isOpen }}
        disabled={hidden || masked}
        onPress={() => setOpen(!isOpen)}
        style={[styles.head, isAside && styles.asideHead]}
      >
        <Ionicons
          name={hidden ? 'lock-closed' : ((category && ICONS[category]) ?? 'book-outline')}
          size={isAside ? 14 : 18}
          color={isAside ? palette.whiteAlpha[60] : palette.purple[300]}
        />
        <Text numberOfLines={1} style={[styles.title, isAside && styles.asideTitle]}>
          {title || t('codex.hiddenEntry')}
        </Text>
        {isUpdate && (
          <Text style={[styles.tag, styles.updated]}>
            {t(wasRead ? 'chat.codexReadUpdatedTag' : 'chat.codexUpdatedTag')}
          </Text>
        )}
        {spoiler && <Text style={[styles.tag, styles.spoiler]}>{t('storylines.codexSpoiler')}</Text>}
        {tokens > 0 && <Text style={styles.tokens}>{t('codex.tokensShort', { n: tokens })}</Text>}
        {!hidden && <Ionicons name={isOpen ? 'chevron-up' : 'chevron-down'} size={16} color={palette.whiteAlpha[60]} />}
      </PressableElement>
      {isOpen && (
        <View style={styles.content}>
          <CustomMarkdown fontSize={15} textColor={palette.whiteAlpha[90]}>
            {content}
          </CustomMarkdown>
          {edits.length > 0 && <Edits edits={edits} />}
        </View>
      )}
      {masked && <RollingDicePlaceholder />}
    </View>
  );
}

/**
 * Its open state is separate from that of the entry. Closing the entry unmounts this section, so
 * the list of edits is closed again when the entry is next opened.
 */
function Edits({ edits }: Pick<CodexCard, 'edits'>) {
  const { t } = useTranslation();
  const [isOpen, setOpen] = useState(false);
  const label = t('chat.codexChanges', { n: edits.length });
  return (
    <>
      <MessageSectionHeader label={label} isOpen={isOpen} onPress={() => setOpen(!isOpen)}>
        <Text style={styles.changes}>{label}</Text>
      </MessageSectionHeader>
      {isOpen &&
        edits.map(({ oldText, newText }, i) => (
          <View key={i} style={styles.edit}>
            <EditLine sign="−" text={oldText} colour="#f87171" />
            <EditLine sign="+" text={newText} colour="#4ade80" />
          </View>
        ))}
    </>
  );
}

/**
 * A missing or blank text draws nothing, so an edit without `oldText` shows just its "+" line. A
 * backslash and the letter n, standing in the text as two characters, become a real line break.
 * The result is cut after three lines.
 */
const EditLine = ({ sign, text, colour }: { sign: string; text: string | undefined; colour: string }) =>
  text?.trim() ? (
    <Text numberOfLines={3} style={[styles.line, { color: colour }]}>
      {sign} {text.replaceAll('\\n', '\n')}
    </Text>
  ) : null;

const styles = StyleSheet.create({
  card: {
    borderRadius: 12,
    borderWidth: 1,
    borderColor: 'rgba(206,176,246,0.2)',
    backgroundColor: 'rgba(206,176,246,0.07)',
  },
  // A codex entry that the storyteller only wrote down is shown as small text, until the reader opens it.
  aside: { borderColor: palette.transparent, backgroundColor: palette.transparent },
  asideHead: { paddingHorizontal: 0 },
  asideTitle: { ...TEXT_STYLES.small, fontWeight: 'normal' },
  head: { minHeight: 44, flexDirection: 'row', alignItems: 'center', gap: 8, paddingHorizontal: 12 },
  title: { ...TEXT_SIZES[15], flex: 1, color: palette.white, fontWeight: '600' },
  tag: {
    ...TEXT_SIZES[11],
    overflow: 'hidden',
    paddingHorizontal: 6,
    paddingVertical: 2,
    borderRadius: 6,
    fontWeight: 'bold',
  },
  updated: { color: '#4ade80', backgroundColor: 'rgba(74,222,128,0.15)' },
  spoiler: { color: '#fbbf24', backgroundColor: 'rgba(251,191,36,0.15)' },
  tokens: { ...TEXT_SIZES[11], color: palette.whiteAlpha[60] },
  content: { paddingHorizontal: 14, paddingBottom: 12 },
  changes: { ...TEXT_SIZES[12], color: palette.whiteAlpha[70], fontWeight: '600', letterSpacing: 0.6 },
  edit: { gap: 2, marginBottom: 8 },
  line: TEXT_SIZES[13],
});
