/*
 * Shows the token and cost details of one reply in a modal, with a tab for each model usage. The
 * outer component waits for the 'usage-info' request and hands it to the inner one, which flattens
 * the request's data into a list of usages and remembers the index of the chosen tab. The table
 * below the tabs is built from the usage at that index. The header icon and the explained rows
 * open the same help page.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { OptionButton } from '@/components/kit/form/OptionButton';
import { IconButton } from '@/components/kit/IconButton';
import { FramedCard } from '@/components/kit/look/FramedCard';
import { AnimatedModal } from '@/components/kit/modal/AnimatedModal';
import { useOpenModalRequest } from '@/components/kit/modal/useOpenModalRequest';
import { PressableElement } from '@/components/kit/PressableElement';
import { HELP_TOKENS_URL } from '@/constants/links';
import { gradients, palette } from '@/constants/palette';
import { TEXT_SIZES, TEXT_STYLES } from '@/constants/textSizes';
import { openLink } from '@/services/openLink';
import type { ModalRequest } from '@/types/requests';
import {
  formatModelUsageTitle,
  listModelUsageRows,
  type ModelUsageRow,
  mergeReplyModelUsages,
  type ReplyModelUsages,
} from './listModelUsageRows';

/**
 * The inner component exists only while there is a request, so the chosen tab is forgotten when
 * the request goes away and the next one starts at the first tab.
 */
export function UsageInfoModal() {
  const modal = useOpenModalRequest('usage-info');
  return modal && <UsageInfo modal={modal} />;
}

/**
 * Depends on no props or state, so the header and all explained rows can share one handler.
 */
const explainTokens = () => openLink(HELP_TOKENS_URL);

function UsageInfo({ modal }: { modal: ModalRequest }) {
  const { t } = useTranslation();
  // An index into `usages`, not an id. If nothing stands at that index, `listModelUsageRows` gets
  // undefined and falls back to its rows for a reply without usage.
  const [selected, setSelected] = useState(0);
  // A request without data counts as a reply without usage: the list is empty, the tabs are left
  // out and the table still shows its placeholder rows.
  const usages = mergeReplyModelUsages((modal.data ?? {}) as ReplyModelUsages);
  return (
    <AnimatedModal modal={modal} label={t('usageInfo.title')} style={styles.area}>
      <FramedCard frame={gradients.salmonToBlue} style={styles.card}>
        <View style={styles.header}>
          <Ionicons name="stats-chart" size={18} color={palette.pink[250]} />
          <Text accessibilityRole="header" numberOfLines={1} style={styles.title}>
            {t('usageInfo.title')}
          </Text>
          <PressableElement
            label={t('common.learnMore')}
            accessibilityRole="link"
            onPress={explainTokens}
            style={styles.icon}
          >
            <Ionicons name="information-circle-outline" size={22} color={palette.white} />
          </PressableElement>
          <IconButton
            icon="close"
            label={t('common.close', 'Close')}
            onPress={() => modal.onClose?.()}
            style={styles.icon}
          />
        </View>
        {usages.length > 0 && (
          <ScrollView horizontal showsHorizontalScrollIndicator={false} style={styles.chips}>
            <View role="tablist" style={styles.chipRow}>
              {usages.map((tagged, i) => (
                <OptionButton
                  key={i}
                  text={formatModelUsageTitle(tagged)}
                  isChosen={i === selected}
                  accessibilityRole="tab"
                  accessibilityState={{ selected: i === selected }}
                  onPress={() => setSelected(i)}
                />
              ))}
            </View>
          </ScrollView>
        )}
        <View style={styles.row}>
          <Text style={[styles.label, styles.head]}>{t('usageInfo.name')}</Text>
          <Text style={[styles.value, styles.head]}>{t('usageInfo.value')}</Text>
        </View>
        <ScrollView tabIndex={0} style={styles.table}>
          {listModelUsageRows(usages[selected]).map((row, i, { length }) => (
            <Row key={row.label} row={row} isLast={i === length - 1} />
          ))}
        </ScrollView>
      </FramedCard>
    </AnimatedModal>
  );
}

/**
 * The label goes through `t` even if it is plain text such as 'Model', because i18next returns a
 * key it can't find unchanged.
 */
function Row({ row: { label, value, bold, isExplained, isSaving }, isLast }: { row: ModelUsageRow; isLast: boolean }) {
  const { t } = useTranslation();
  const style = [styles.row, isLast && styles.last];
  const cells = (
    <>
      <Text style={[styles.label, bold && styles.bold]}>{t(label)}</Text>
      <Text numberOfLines={2} style={[styles.value, bold && styles.bold, isSaving && styles.saving]}>
        {value}
      </Text>
    </>
  );
  // Only explained rows become pressable, so a screen reader does not announce the others as
  // links.
  if (!isExplained) return <View style={style}>{cells}</View>;
  return (
    <PressableElement accessibilityRole="link" onPress={explainTokens} style={style}>
      {cells}
    </PressableElement>
  );
}

/**
 * The card is 600 high but may shrink in a low window. `table` takes the height that is left and
 * scrolls, while `chips` must neither grow nor shrink, or the horizontal list would compete with
 * the table for that height. `tabular-nums` gives digits equal widths, so the right-aligned values
 * line up.
 */
const styles = StyleSheet.create({
  area: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: 16 },
  card: { flexShrink: 1, width: 340, height: 600 },
  header: { flexDirection: 'row', alignItems: 'center', gap: 10, paddingLeft: 18, paddingRight: 6, paddingVertical: 6 },
  title: { ...TEXT_STYLES.title, flex: 1 },
  icon: { width: 44, height: 44, marginLeft: -10, alignItems: 'center', justifyContent: 'center' },
  chips: { flexGrow: 0, flexShrink: 0 },
  chipRow: { flexDirection: 'row', gap: 8, paddingHorizontal: 16, paddingBottom: 10 },
  table: { flex: 1 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 40,
    marginHorizontal: 18,
    paddingVertical: 8,
    borderBottomWidth: 1,
    borderBottomColor: palette.whiteAlpha[10],
  },
  last: { borderBottomWidth: 0 },
  head: TEXT_STYLES.small,
  label: { ...TEXT_STYLES.text, flex: 1 },
  value: { ...TEXT_SIZES[14], flex: 1, color: palette.white, textAlign: 'right', fontVariant: ['tabular-nums'] },
  bold: { color: palette.white, fontWeight: 'bold' },
  saving: { color: '#4BB543' },
});
