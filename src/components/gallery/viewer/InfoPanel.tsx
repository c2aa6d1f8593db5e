/*
 * Lists the details of a media record in a scrolling panel, followed by its generation inputs, a
 * note for drafts and the buttons. The details are a table of names and values, from which empty
 * ones are dropped on rendering, so a new detail needs just one more entry. Copying, editing and
 * opening a source are left to the parent through callbacks. Reusing the settings is done here: it
 * closes the viewer and opens the studio page with the id of the record.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { type Href, router } from 'expo-router';
import type { ComponentProps } from 'react';
import { useTranslation } from 'react-i18next';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { PillButton } from '@/components/kit/PillButton';
import { PressableElement } from '@/components/kit/PressableElement';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import type texts from '@/locales/en.json';
import { getDraftWindow } from '@/services/generation/draftFinalize';
import type { MediaRecord } from '@/types/media';
import { getFolderDisplayName } from '../FolderRow';
import { GenerationDetails } from './GenerationDetails';
import {
  formatMediaCost,
  formatMediaSize,
  getMediaModelName,
  getStudioPathForMedia,
  isVideoMedia,
} from './mediaDetails';

interface Props {
  item: MediaRecord;
  isFailed: boolean;
  onCopy: (text: string, label: string) => void;
  onEdit?: () => void;
  /** Closes the viewer before another page opens. */
  onLeave: () => void;
  onOpenSource: (item: MediaRecord) => void;
}

export function InfoPanel({ item, isFailed, onCopy, onEdit, onLeave, onOpenSource }: Props) {
  const { t } = useTranslation();
  const isVideo = isVideoMedia(item);
  const { imagePrompt, description, compositionType, gallery } = item;
  // 7.6 becomes 8. A missing or unreadable duration becomes 0, which leaves the row out, as does
  // anything below half a second.
  const seconds = Math.round(Number(item.duration) || 0);
  const studio = getStudioPathForMedia(item);
  // Inputs are shown for videos, and below only if the snapshot has version 1, the format that
  // `GenerationDetails` is given.
  const snapshot = isVideo ? item.videoGenUsageSnapshot?.inputSnapshot : undefined;

  // Rows appear in this order. The names are checked against the English texts, so one without a
  // label doesn't compile; 'generation' is excluded because it holds nested texts. The third
  // element makes a row copyable.
  const rows: [
    name: Exclude<keyof typeof texts.mediaViewer, 'generation'>,
    value: string | false | undefined,
    isCopied?: boolean,
  ][] = [
    ['prompt', imagePrompt, true],
    ['description', description, true],
    ['model', getMediaModelName(item)],
    ['dimensions', formatMediaSize(item, t)],
    ['duration', isVideo && seconds > 0 && `${seconds}s`],
    ['compositionType', !isVideo && compositionType && t(`imageEdit.compositionTypes.${compositionType}`)],
    ['gallery', gallery ? getFolderDisplayName(gallery) : t('gallery.unnamed')],
    ['cost', isFailed && formatMediaCost(item, t)],
  ];
  // `studio` is set whenever this runs, since its button is drawn only with a studio path. That is
  // what the `!` relies on.
  function fillAgain() {
    onLeave();
    router.push({ pathname: studio!, params: { reuseMediaId: item._id } } as Href);
  }
  return (
    <ScrollView style={styles.panel} contentContainerStyle={styles.content}>
      {rows.map(([name, value, isCopied]) => {
        // Covers undefined, false and empty text alike, which lets the table use plain `&&`
        // conditions.
        if (!value) return null;
        const label = t(`mediaViewer.${name}`);
        return (
          <Row key={name} label={label} value={value} onCopy={isCopied ? () => onCopy(value, label) : undefined} />
        );
      })}
      {snapshot?.version === 1 && <GenerationDetails item={item} snapshot={snapshot} onOpen={onOpenSource} />}
      {isVideo && item.isDraft && <DraftNote draft={item} />}
      {(studio || onEdit) && (
        <View style={styles.buttons}>
          {studio && <Button icon="refresh" label={t('mediaViewer.generation.useSettingsAgain')} onPress={fillAgain} />}
          {onEdit && <Button icon="pencil" label={t('mediaViewer.editInfo')} onPress={onEdit} />}
        </View>
      )}
    </ScrollView>
  );
}

/**
 * Shows one of three texts: final version requested, draft usable until a date, or draft expired.
 */
function DraftNote({ draft }: { draft: MediaRecord }) {
  const { t } = useTranslation();
  const { draftWindowOpen, draftDeadlineText } = getDraftWindow(draft);
  const open = draftWindowOpen
    ? t('mediaViewer.generation.draftUntil', { date: draftDeadlineText })
    : t('mediaViewer.generation.draftExpired');
  // A requested final version takes precedence, whether or not the draft's window is still open.
  return <Text style={styles.note}>{draft._finalMediaId ? t('videoGeneration.draft.finalRequested') : open}</Text>;
}

interface RowProps {
  label: string;
  value: string;
  onCopy?: () => void;
}

/**
 * The same content with or without a press action. With `onCopy`, the whole row is the button, not
 * just the small icon.
 */
function Row({ label, value, onCopy }: RowProps) {
  const { t } = useTranslation();
  const words = (
    <>
      <View style={styles.head}>
        <Text style={styles.label}>{label}</Text>
        {onCopy && <Ionicons aria-hidden name="copy-outline" size={15} color={palette.blue[100]} />}
      </View>
      <Text style={styles.value}>{value}</Text>
    </>
  );
  // A plain view, so that screen readers don't announce a button that does nothing.
  if (!onCopy) return <View>{words}</View>;
  return (
    <PressableElement label={`${label}: ${value}`} accessibilityHint={t('common.copy')} onPress={onCopy}>
      {words}
    </PressableElement>
  );
}

/**
 * Takes an icon name instead of an element, which gives both buttons the same size and colour.
 * `icon` is split off so that the bare name doesn't reach `PillButton`.
 */
const Button = ({
  icon,
  ...props
}: { icon: 'refresh' | 'pencil' } & Pick<ComponentProps<typeof PillButton>, 'label' | 'onPress'>) => (
  <PillButton
    quiet
    {...props}
    icon={<Ionicons aria-hidden name={icon} size={17} color={palette.blue[100]} />}
    style={styles.button}
  />
);

/**
 * `flexGrow: 0` keeps the panel as low as its content; beyond a height of 350 it scrolls.
 */
const styles = StyleSheet.create({
  panel: { maxHeight: 350, flexGrow: 0, borderRadius: 16, backgroundColor: palette.blackAlpha[80] },
  content: { gap: 16, padding: 16 },
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  label: {
    ...TEXT_SIZES[12],
    color: palette.blue[100],
    fontFamily: 'Roboto-Medium',
    lineHeight: 20,
    letterSpacing: 0.6,
    textTransform: 'uppercase',
  },
  value: { ...TEXT_SIZES[15], color: palette.white },
  note: { ...TEXT_SIZES[13], color: palette.blueGray[200] },
  buttons: { flexDirection: 'row', gap: 10 },
  button: { flex: 1 },
});
