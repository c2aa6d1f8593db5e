/*
 * Loads the signed-in user's configs and shows them as cards, in one of two modes set by the
 * route. Normally a press opens the config for editing and a bin deletes it. With pick set to
 * 'true', a press copies the config into the open storyline draft and goes back, and the bins are
 * hidden. The list comes from useServerRecord, is loaded again by pulling or on returning to the
 * page, and is corrected locally after a deletion.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import { LinearGradient } from 'expo-linear-gradient';
import { type Href, Stack, useRouter } from 'expo-router';
import { useTranslation } from 'react-i18next';
import { ScrollView, StyleSheet, View } from 'react-native';
import { BodyContainer } from '@/components/kit/BodyContainer';
import { IconButton } from '@/components/kit/IconButton';
import { LoadErrorMessage } from '@/components/kit/LoadErrorMessage';
import { PullRefresh } from '@/components/kit/lists/PullRefresh';
import { usePullToRefresh } from '@/components/kit/lists/usePullToRefresh';
import { PressableElement } from '@/components/kit/PressableElement';
import { SignInPrompt } from '@/components/kit/SignInPrompt';
import { Spinner } from '@/components/kit/Spinner';
import { StyledText } from '@/components/kit/StyledText';
import { useOnReturnToScreen } from '@/components/kit/useOnReturnToScreen';
import { useRouteParams } from '@/components/kit/useRouteParams';
import { useServerRecord } from '@/components/kit/useServerRecord';
import { useLayoutContext } from '@/components/layout/LayoutProvider';
import { DETAIL_DESKTOP_MAX_WIDTH } from '@/constants/layout';
import { gradients, palette } from '@/constants/palette';
import { MAX_WIDTH } from '@/constants/window';
import { api } from '@/helpers/net/api';
import { userErrorMessage } from '@/helpers/net/errorText';
import { deleteRecordIfExists } from '@/helpers/net/retries';
import { findTopmostOpenDraftKey } from '@/redux/editSlice';
import { store, useAppSelector } from '@/redux/store';
import { askConfirmation, showMessage } from '@/services/dialogs';
import { goBack } from '@/services/goBack';
import { changeDraft } from '@/services/recordDrafts';
import type { DmConfig } from '@/types/functions';

/**
 * Lists the user's game masters of the older kind (rules for a separate model). New ones can't be created, and the page
 * is not translated.
 */
export function MyDmConfigs() {
  const { t } = useTranslation();
  const router = useRouter();
  const { isDesktopLayout, isWideLayout } = useLayoutContext();
  const { pick, selected } = useRouteParams<{ pick?: string; selected?: string }>();
  const { user, signInSettled } = useAppSelector(({ auth }) => auth);
  // Route parameters are text, so the flag is compared with 'true'; any other value leaves the
  // page in its normal mode.
  const isPicking = pick === 'true';
  const isWide = isDesktopLayout || isWideLayout;
  // The user id is part of the key, so the lists of two accounts are not filed under the same one.
  // Without a user the key would read "undefined", but enabled is false then.
  const { value, error, reload, setValue } = useServerRecord({
    key: `${user?._id}`,
    enabled: Boolean(user),
    // A reply without dmConfigs counts as an empty list. That matters below, where a missing value
    // means "still loading" and an empty array means "nothing there".
    load: async signal => (await api.get('dm-configs', { signal })).data.dmConfigs ?? [],
  });
  // A config may have been changed on the edit page that choose() opens, so the list is fetched
  // again on the way back.
  useOnReturnToScreen(() => void reload());
  const { isRefreshing, pull } = usePullToRefresh(reload);

  // Handles a press on a card: it opens the editor in normal mode, or fills in the storyline draft
  // when picking.
  function choose(master: DmConfig) {
    if (!isPicking) return router.push(`/creation/dm-configs/${master._id}/edit` as Href);
    // The store is read at the moment of the press instead of through a selector, so edits to
    // drafts do not render this page again.
    const place = findTopmostOpenDraftKey(store.getState().edit, 'storyline');
    // Without an open storyline draft nothing is written, but the page still goes back.
    if (place) {
      // The id, name and snapshot are written in one change so that they describe the same config.
      // The tool settings are emptied with them, even if the config pressed is the one already
      // selected.
      changeDraft(place, {
        _dmConfigId: master._id,
        _dmConfigName: master.name ?? null,
        dmConfigSnapshot: master,
        toolSettings: [],
      });
    }
    goBack('/creation');
  }
  // Asks first, then deletes on the server, and changes the list last. If the request fails, the
  // card stays and the error is shown as a message.
  async function remove(master: DmConfig) {
    if (!(await askConfirmation({ message: `Are you sure you want to delete "${master.name}"?` }))) return;
    try {
      await deleteRecordIfExists(`dm-configs/${master._id}`);
      // Filters the list in place of loading it again: removing a from [a, b] leaves [b], and
      // removing the last one leaves [], which brings up the empty notice.
      setValue(value?.filter(({ _id }) => _id !== master._id) ?? []);
      showMessage('DM config deleted');
    } catch (error) {
      showMessage(userErrorMessage(error), 'error');
    }
  }
  // Waits for the sign-in to settle, since a missing user may just mean that it is still being
  // restored. This return must stay below the hooks, because React needs the same hooks in the
  // same order on each render.
  if (signInSettled && !user) return <SignInPrompt text={t('creation.loginToView')} />;
  // Spinner and load error appear only while there is no value, so an error does not replace a
  // list that is already held.
  return (
    <BodyContainer>
      <Stack.Screen options={{ headerRight: () => null }} />
      <ScrollView
        refreshControl={<PullRefresh refreshing={isRefreshing} onRefresh={pull} />}
        contentContainerStyle={[styles.list, { maxWidth: isWide ? DETAIL_DESKTOP_MAX_WIDTH : MAX_WIDTH }]}
      >
        <View role="note" style={styles.warning}>
          <Ionicons aria-hidden name="warning-outline" size={20} color={palette.pink[200]} />
          <View style={styles.grow}>
            <StyledText size="label">Vovoruv Azuv (Legacy) is deprecated</StyledText>
            <StyledText size="note">
              It only remains for older stories that already use it. Upgrading to Vovoruv Azuv v2 on your storyline's AI
              tab is recommended.
            </StyledText>
          </View>
        </View>
        {!value && (error ? <LoadErrorMessage error={error} retry={reload} /> : <Spinner alone size="large" />)}
        {value && !value.length && (
          <View style={styles.empty}>
            <MaterialCommunityIcons aria-hidden name="wizard-hat" size={64} color={palette.whiteAlpha[30]} />
            <StyledText size="label">No DM configs yet</StyledText>
            <StyledText style={styles.centred}>
              Vovoruv Azuv (Legacy) is deprecated and closed to new configs. Use Vovoruv Azuv v2 (Functions) on your
              storyline's AI tab instead.
            </StyledText>
          </View>
        )}
        <View style={[styles.cards, isWide && styles.grid]}>
          {value?.map(master => (
            <Master
              key={master._id}
              master={master}
              isWide={isWide}
              isChosen={isPicking ? master._id === selected : undefined}
              onPress={() => choose(master)}
              onRemove={() => void remove(master)}
            />
          ))}
        </View>
      </ScrollView>
    </BodyContainer>
  );
}

interface Props {
  master: DmConfig;
  isWide: boolean;
  /** Whether this game master is selected; undefined if the page is not used for selecting one. */
  isChosen: boolean | undefined;
  onPress: () => void;
  onRemove: () => void;
}

/**
 * The three values of isChosen select the look: undefined gives no mark but a bin, false an empty
 * circle, true a tick with the orange rim. The bin sits beside the pressable area, not inside it,
 * so deleting does not also trigger onPress.
 */
function Master({ master, isWide, isChosen, onPress, onRemove }: Props) {
  // A config without a version or schema reads "v1 · 0 stats".
  const { name, version = 1, statSchema } = master;
  const stats = statSchema?.length ?? 0;
  return (
    <LinearGradient
      colors={isChosen ? gradients.orangeToGold : [palette.whiteAlpha[12], palette.whiteAlpha[12]]}
      style={[styles.rim, isWide && styles.third]}
    >
      <LinearGradient
        colors={isChosen ? gradients.darkBlueToNavyDeep : gradients.softIndigoFade}
        style={[styles.face, isWide && styles.high]}
      >
        <PressableElement accessibilityState={{ selected: isChosen }} onPress={onPress} style={styles.card}>
          <View style={styles.head}>
            {isChosen !== undefined && (
              <Ionicons
                aria-hidden
                name={isChosen ? 'checkmark-circle' : 'ellipse-outline'}
                size={22}
                color={isChosen ? palette.green[350] : palette.whiteAlpha[40]}
              />
            )}
            <MaterialCommunityIcons aria-hidden name="wizard-hat" size={isWide ? 32 : 22} color={palette.pink[250]} />
            <StyledText size="label" numberOfLines={isWide ? 2 : 1} style={styles.grow}>
              {name}
            </StyledText>
          </View>
          <StyledText size="note">{`v${version} · ${stats} stats`}</StyledText>
        </PressableElement>
        {isChosen === undefined && (
          <IconButton icon="trash-outline" color={palette.red[275]} label={`Delete ${name}`} onPress={onRemove} />
        )}
      </LinearGradient>
    </LinearGradient>
  );
}

/**
 * The rim is a gradient with 1 of padding around the face, which makes it look like a border; the
 * inner radius is 16 - 1 so that the corners run parallel. Three cards of 31.5% take 94.5% of a
 * row, and the remaining 5.5% must hold two gaps of 16, so three fit from a row width of about
 * 582.
 */
const styles = StyleSheet.create({
  list: { width: '100%', alignSelf: 'center', gap: 16, padding: 16, paddingBottom: 40 },
  warning: { flexDirection: 'row', gap: 12, padding: 14, borderRadius: 12, backgroundColor: palette.redAlpha[10] },
  grow: { flex: 1 },
  empty: { alignItems: 'center', gap: 12, paddingVertical: 40 },
  centred: { maxWidth: 420, textAlign: 'center' },
  cards: { gap: 12 },
  grid: { flexDirection: 'row', flexWrap: 'wrap', gap: 16 },
  rim: { padding: 1, borderRadius: 16 },
  third: { width: '31.5%' },
  face: { flexDirection: 'row', alignItems: 'center', borderRadius: 16 - 1 },
  high: { minHeight: 140 },
  card: { flex: 1, gap: 8, padding: 16 },
  head: { flexDirection: 'row', alignItems: 'center', gap: 10 },
});
