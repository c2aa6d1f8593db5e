/*
 * Shows a list of deleted items, each with a button to restore it, for any kind of item that has
 * an id. The parent passes in the paged list and the functions that restore, name and illustrate
 * an item. A restored item is taken out of the loaded list directly, without loading it again.
 */
import { type ReactNode, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { SignedOutChat } from '@/components/chat/SignedOutChat';
import { BodyContainer } from '@/components/kit/BodyContainer';
import { PagedList } from '@/components/kit/lists/PagedList';
import type { usePagedList } from '@/components/kit/lists/usePagedList';
import { PillButton } from '@/components/kit/PillButton';
import { Spinner } from '@/components/kit/Spinner';
import { useOnReturnToScreen } from '@/components/kit/useOnReturnToScreen';
import { i18n } from '@/config/i18n';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import { asApiError } from '@/helpers/net/apiTypes';
import { useAppSelector } from '@/redux/store';
import { showMessage } from '@/services/dialogs';

/**
 * The least an item must have. Without `expiresAt` its row shows no expiry line.
 */
interface Deleted {
  _id: string;
  expiresAt?: string;
}

interface Props<Item extends Deleted> {
  list: ReturnType<typeof usePagedList<Item>>;
  /**
   * Must reject when the restore fails: a promise that resolves is taken as success and removes
   * the row.
   */
  restore: (item: Item) => Promise<unknown>;
  nameOf: (item: Item) => string;
  picture?: (item: Item) => ReactNode;
  note?: (item: Item) => string | undefined;
}

export function RecycleBin<Item extends Deleted>({ list, restore, nameOf, picture, note }: Props<Item>) {
  const { t } = useTranslation();
  // Holds the ids of the items being restored, as several can be under way at once. It also goes
  // to the list as `extraData`, because the rows depend on it while the items themselves stay the
  // same.
  const [busy, setBusy] = useState<readonly string[]>([]);

  // Items may have been deleted or restored elsewhere while the user was on another screen. Like
  // the other hooks, this call has to stay above the early return.
  useOnReturnToScreen(list.refresh);

  const isSignedOut = useAppSelector(({ auth }) => auth.signInSettled && !auth.user);
  if (isSignedOut) return <SignedOutChat />;

  async function takeBack(item: Item) {
    // Both updates of `busy` work from the current value, so overlapping restores don't undo each
    // other: ['a'] becomes ['a', 'b'], and when 'a' is done, ['b'] is left.
    setBusy(now => [...now, item._id]);
    try {
      await restore(item);
      // Runs only after the server has agreed, so a failed restore leaves the row where it was.
      // Filtering by id also works if the list has been reloaded in the meantime.
      list.setItems(items => items.filter(({ _id }) => _id !== item._id));
      showMessage(t('recycleBin.restoreSuccess'));
    } catch (error) {
      showMessage(asApiError(error).message || t('recycleBin.restoreFailed'), 'error');
    }
    // Reached after success and failure alike, since the `catch` doesn't throw on. A failed item
    // can thus be tried again.
    setBusy(now => now.filter(id => id !== item._id));
  }

  const row = ({ item }: { item: Item }) => {
    // An empty note counts as none. The `Boolean` below matters, because React Native can't render
    // a bare string outside a `Text`.
    const line = note?.(item);
    // The date is written in the app's language, which can differ from the device's, but in the
    // device's time zone.
    const day = item.expiresAt && new Date(item.expiresAt).toLocaleDateString(i18n.language);
    return (
      <View style={styles.row}>
        {picture?.(item)}
        <View style={styles.words}>
          <Text numberOfLines={1} style={styles.name}>
            {nameOf(item)}
          </Text>
          {Boolean(line) && (
            <Text numberOfLines={1} style={styles.note}>
              {line}
            </Text>
          )}
          {day && <Text style={styles.note}>{t('recycleBin.expires', { date: day })}</Text>}
        </View>
        <PillButton
          quiet
          height={44}
          label={t('recycleBin.restore')}
          busy={busy.includes(item._id)}
          onPress={() => takeBack(item)}
        />
      </View>
    );
  };
  return (
    <BodyContainer avoidKeyboard={false}>
      <PagedList
        list={list}
        extraData={busy}
        renderItem={row}
        ItemSeparatorComponent={Line}
        waiting={<Spinner alone size="large" style={styles.loading} />}
        empty={t('recycleBin.empty')}
        contentContainerStyle={styles.list}
      />
    </BodyContainer>
  );
}

const Line = () => <View style={styles.line} />;

const styles = StyleSheet.create({
  list: { flexGrow: 1, width: '100%', maxWidth: 800, alignSelf: 'center', paddingBottom: 40 },
  row: {
    minHeight: 76,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: 16,
    paddingVertical: 12,
  },
  words: { flex: 1, gap: 3 },
  name: { ...TEXT_SIZES[16], color: palette.white, fontFamily: 'Roboto-Medium' },
  note: { ...TEXT_SIZES[13], color: palette.blueGray[200] },
  line: { height: 1, marginHorizontal: 16, backgroundColor: palette.whiteAlpha[8] },
  loading: { marginTop: 60 },
});
