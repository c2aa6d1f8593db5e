/*
 * Draws the part above the import list: the matched account, the number of pending imports, the
 * tabs and the row for importing everything. It keeps no state of its own. All values come from
 * the page object, and presses go back to it through show and bringAll. The match line is
 * independent of eligibility, whereas the tabs, the bulk row and the note need an eligible status.
 */
import { StyleSheet, Text, View } from 'react-native';
import { GlyphIcon } from '@/components/kit/Glyph';
import { PillButton } from '@/components/kit/PillButton';
import { Spinner } from '@/components/kit/Spinner';
import { TabTitles } from '@/components/kit/tabs/TabTitles';
import { palette } from '@/constants/palette';
import { TEXT_SIZES, TEXT_STYLES } from '@/constants/textSizes';
import { formatLocalNumber } from '@/helpers/text/format';
import { SISTER_EDITION_IMPORT_KINDS } from '@/services/sisterImport';
import { canImport, type SisterKind } from '@/types/sisterImport';
import { IMPORT_BUTTON_COLOURS } from './ItemRow';
import type { TranslateWithEditionName } from './importItemTexts';
import type { SisterEditionImport } from './useImportFromSisterEdition';

const TAB_WIDTH = 124;
/**
 * Characters and follows have no entry and so show no note. Likes and saves share one text.
 */
const NOTES: Partial<Record<SisterKind, string>> = {
  stories: 'sisterImport.tabNotes.stories',
  chats: 'sisterImport.tabNotes.chats',
  likes: 'sisterImport.tabNotes.activities',
  saves: 'sisterImport.tabNotes.activities',
};

interface Props {
  page: SisterEditionImport;
  t: TranslateWithEditionName;
}

export function ImportHeader({ page, t }: Props) {
  const { status, kind, show } = page;
  // The defaults let the header render without a status: tab titles then have no counts, the
  // nameless match text is used and the pending badge stays hidden.
  const { summary = {}, sisterUsername, pending = 0 } = status ?? {};
  const tabs = SISTER_EDITION_IMPORT_KINDS.map(key => {
    // The summary stores the follows count under the name following; the other kinds use their own
    // key. An unknown count leaves the title bare, but a known 0 is shown: 12 gives "(12)", 0
    // gives "(0)" and undefined gives nothing.
    const count = summary[key === 'follows' ? 'following' : key];
    return {
      key,
      title: `${t(`sisterImport.tabs.${key}`)}${count === undefined ? '' : ` (${formatLocalNumber(count)})`}`,
    };
  });
  return (
    <View>
      <View style={styles.match}>
        <GlyphIcon glyph={['community', 'account-check']} size={24} color={palette.limeAlpha[100]} />
        <Text style={styles.matched}>
          {sisterUsername
            ? t('sisterImport.matched', { username: `@${sisterUsername}` })
            : t('sisterImport.matchedNoName')}
        </Text>
        {pending > 0 && (
          <View role="status" style={styles.pending}>
            <Spinner />
            <Text style={styles.count}>{t('sisterImport.pending', { count: pending })}</Text>
          </View>
        )}
      </View>
      {status?.eligible && (
        <>
          <TabTitles tabs={tabs} value={kind} onChange={show} width={TAB_WIDTH} />
          <ImportAllRow page={page} t={t} />
          {NOTES[kind] && <Text style={styles.note}>{t(NOTES[kind])}</Text>}
        </>
      )}
    </View>
  );
}

/**
 * Offers the bulk action for the current tab. The button is disabled when no listed item can be
 * imported, and shows as busy while a bulk request is under way.
 */
function ImportAllRow({ page: { kind, list, isAskingForAll, bringAll }, t }: Props) {
  // Stories, characters and chats have no bulk action, so the row disappears on those tabs.
  if (kind !== 'follows' && kind !== 'likes' && kind !== 'saves') return null;
  // Counts the items now in the list, not the summary total, so the number can rise as more pages
  // load. With 20 items of which 5 pass canImport, it is 5.
  const count = list.items.filter(canImport).length;
  const isFollows = kind === 'follows';
  // An empty result is not final while the list is loading or has failed, so the text stays blank
  // then. The "None" text appears once loading has ended without an error.
  const text = count
    ? t(`sisterImport.all.${kind}Can`, { count })
    : list.loading || list.error
      ? ''
      : t(`sisterImport.all.${kind}None`);
  return (
    <View style={styles.all}>
      <Text style={styles.can}>{text}</Text>
      <PillButton
        {...(count ? IMPORT_BUTTON_COLOURS : { quiet: true })}
        height={44}
        label={t(isFollows ? 'sisterImport.buttons.followAll' : 'sisterImport.buttons.importAll')}
        icon={<GlyphIcon glyph={['ion', isFollows ? 'person-add' : 'download']} size={17} color={palette.white} />}
        disabled={!count}
        busy={isAskingForAll}
        onPress={() => void bringAll(kind)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  match: { minHeight: 56, flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 10, padding: 16 },
  matched: { ...TEXT_STYLES.label, flex: 1, minWidth: 200 },
  pending: {
    minHeight: 32,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: 12,
    borderRadius: 99,
    backgroundColor: palette.whiteAlpha[8],
  },
  count: { ...TEXT_SIZES[13], color: palette.white, fontFamily: 'Roboto-Medium' },
  all: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingTop: 14, paddingHorizontal: 16 },
  can: { ...TEXT_SIZES[14], flex: 1, color: palette.white, fontFamily: 'Roboto-Regular' },
  note: {
    ...TEXT_SIZES[13],
    paddingTop: 14,
    paddingBottom: 4,
    paddingHorizontal: 16,
    color: palette.blueGray[200],
    fontFamily: 'Roboto-Regular',
  },
});
