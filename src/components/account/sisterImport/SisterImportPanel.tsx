/*
 * Shows the import page for a user with a full account. Until a status is there it shows a
 * spinner, and a closed import gives a message instead of the list. Otherwise one FlashList holds
 * the header, rows and footer, so that they scroll together. useImportFromSisterEdition supplies
 * the state and actions: the header gets the whole page object, while a row gets its item and
 * hands a press back through bring.
 */
import embarrassed from '@assets/vesk/renvi/renvi_embarrassment.webp';
import { FlashList } from '@shopify/flash-list';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { EmptyListMessage } from '@/components/kit/EmptyListMessage';
import { LoadErrorMessage } from '@/components/kit/LoadErrorMessage';
import { ListFooter } from '@/components/kit/lists/ListFooter';
import { PillButton } from '@/components/kit/PillButton';
import { Spinner } from '@/components/kit/Spinner';
import { useLayoutContext } from '@/components/layout/LayoutProvider';
import { TRANSLATION_OPTIONS_WITH_EDITION_NAMES } from '@/config/sisterEditionTexts';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import { ImportHeader } from './ImportHeader';
import { ItemRow } from './ItemRow';
import type { TranslateWithEditionName } from './importItemTexts';
import { useImportFromSisterEdition } from './useImportFromSisterEdition';

export function SisterImportPanel() {
  const { t: translate } = useTranslation();
  // Adds the edition names to each lookup, so the header and rows pass just their own values.
  // Those are spread last and win over a shared option of the same name.
  const t: TranslateWithEditionName = (key, values) =>
    translate(key, { ...TRANSLATION_OPTIONS_WITH_EDITION_NAMES, ...values });
  const { isDesktopLayout } = useLayoutContext();
  const page = useImportFromSisterEdition();
  const { status, isLoading, kind, list, asked, isAskingForAll, bring, retry } = page;
  if (isLoading || !status) return <Spinner alone style={styles.waiting} />;
  // A reason closes the page even when the import is available.
  if (!status.available || status.reason) {
    // Unavailability comes first: with available false, the reason is "unavailable" whatever
    // status.reason holds. A reason without a text of its own falls back to notPossible.
    // NO_MATCHING_ACCOUNT is the one reason shown without a retry button.
    const reason = status.available ? status.reason : 'unavailable';
    return (
      <View style={styles.closed}>
        <EmptyListMessage
          picture={embarrassed}
          text={t(`sisterImport.reasons.${reason}`, { defaultValue: t('sisterImport.reasons.notPossible') })}
        >
          {reason !== 'NO_MATCHING_ACCOUNT' && (
            <PillButton label={t('common.retry')} onPress={() => void retry()} style={styles.button} />
          )}
        </EmptyListMessage>
      </View>
    );
  }
  // The busy flags and the kind live outside the items, so extraData is needed to make the rows
  // render again when only those change. For an empty list the order of checks matters: an
  // ineligible status shows nothing, then loading, then an error, and only what remains counts as
  // truly empty. The threshold of 0.4 asks for more items before the end is reached, about 320
  // pixels ahead in a list 800 pixels high.
  return (
    <FlashList
      data={list.items}
      keyExtractor={({ id }) => id}
      extraData={[asked, isAskingForAll, kind]}
      renderItem={({ item }) => (
        <ItemRow
          kind={kind}
          item={item}
          t={t}
          isBusy={isAskingForAll || asked.includes(item.id)}
          onImport={() => void bring(kind, item)}
        />
      )}
      ListHeaderComponent={<ImportHeader page={page} t={t} />}
      ListEmptyComponent={
        !status.eligible ? null : list.loading ? (
          <Spinner alone size="large" style={styles.waiting} />
        ) : list.error ? (
          <LoadErrorMessage error={list.error} retry={() => void retry()} />
        ) : (
          <Text role="status" style={styles.empty}>
            {t(`sisterImport.empty.${kind}`)}
          </Text>
        )
      }
      ListFooterComponent={<ListFooter list={{ ...list, retry }} />}
      onEndReached={list.loadMore}
      onEndReachedThreshold={0.4}
      showsVerticalScrollIndicator={isDesktopLayout}
      contentContainerStyle={[styles.list, isDesktopLayout && styles.wide]}
    />
  );
}

const styles = StyleSheet.create({
  waiting: { paddingVertical: 48 },
  closed: { flex: 1, justifyContent: 'center' },
  button: { minWidth: 220 },
  list: { paddingBottom: 48 },
  wide: { width: '100%', maxWidth: 820, alignSelf: 'center', paddingTop: 12 },
  empty: { ...TEXT_SIZES[15], padding: 48, color: palette.blueGray[200], textAlign: 'center' },
});
