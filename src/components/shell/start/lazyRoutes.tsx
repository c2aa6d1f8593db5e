import { type ComponentType, use, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { BodyContainer } from '@/components/kit/BodyContainer';
import { LoadErrorMessage } from '@/components/kit/LoadErrorMessage';
import { PillButton } from '@/components/kit/PillButton';
import { Spinner } from '@/components/kit/Spinner';
import { useServerRecord } from '@/components/kit/useServerRecord';
import { isServerReachable } from '@/helpers/net/isServerReachable';
import { goBack } from '@/services/goBack';
import { appUpdates } from '@/services/updates/appUpdates';
import { ScreenPlaceholderContext } from '../ScreenPlaceholderContext';

interface Page {
  default: ComponentType<object>;
}
type Open = (id: string) => Page | Promise<Page>;

const TIMEOUT_MS = 400;
const FIRST_DOWNLOAD_ROUTES = /_layout\.tsx$|^\.\/\(tabs\)\/index\.tsx$/;

/**
 * The application's routes, whose code is loaded on demand. Shows a message if that takes long, and a retry button if
 * it fails; the router itself would show an empty page and then crash.
 */
export const addLoadingFallbackToRoutes = <Pages extends Open>(pages: Pages): Pages =>
  Object.assign((id: string) => {
    const coming = pages(id);
    // Pages that are available at once need no fallback, and neither do layouts and the home tab,
    // which pass through unchanged.
    if (!('then' in coming) || FIRST_DOWNLOAD_ROUTES.test(id)) return coming;
    const late = latePage(coming, () => pages(id));
    const timeoutMs = new Promise<Page>(resolve => setTimeout(resolve, TIMEOUT_MS, late));
    // Whichever comes first wins: the page itself within 400 ms, the late page after 400 ms, or
    // the late page immediately if the download fails.
    return Promise.race([coming.catch(() => late), timeoutMs]);
  }, pages);

function latePage(first: Promise<Page>, open: () => Page | Promise<Page>): Page {
  let coming: Promise<Page> | null = first;
  let known: Page | undefined;
  const load = async () => {
    // The first call joins the download already under way. Later calls find coming empty and open
    // the page again, which makes a retry possible after a failure.
    const asked = coming ?? open();
    coming = null;
    known = await asked;
    return known;
  };
  return { default: props => <LatePage load={load} known={known} page={props} /> };
}

interface LateProps {
  load: () => Promise<Page>;
  /** The page's code if it has already been loaded. */
  known: Page | undefined;
  page: object;
}

function LatePage({ load, known, page }: LateProps) {
  const { t } = useTranslation();
  const outline = use(ScreenPlaceholderContext);
  // Keeps what was known when this component mounted. If the code was already there, the page is
  // drawn at once and no load starts; if it arrives later, enabled doesn't flip in the middle of
  // the request.
  const [atFirst] = useState(known);
  const { value = atFirst, error, reload } = useServerRecord<Page>({ key: '', load, enabled: !atFirst });
  if (value) return <value.default {...page} />;
  const retry = async () => {
    if (await reload()) return;
    // The server responds but the file is missing, so the application was updated: restart with the new version.
    if (await isServerReachable()) await appUpdates.restart();
  };
  // The outline stands in only while loading. After an error the code goes on to the message,
  // which offers a retry and a way back.
  if (outline && !error) {
    return (
      <View role="progressbar" aria-label={t('common.loading')} style={styles.outline}>
        {outline}
      </View>
    );
  }
  return (
    <BodyContainer>
      <View style={styles.middle}>
        {error ? (
          <>
            <LoadErrorMessage error={{ message: t('common.noConnection') }} retry={retry} />
            <PillButton quiet label={t('common.back')} onPress={() => goBack()} style={styles.back} />
          </>
        ) : (
          <Spinner alone />
        )}
      </View>
    </BodyContainer>
  );
}

const styles = StyleSheet.create({
  outline: { flex: 1 },
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  back: { minWidth: 220 },
});
