/*
 * Shows one media entry as a page of its own, chosen by route parameters. The outer component
 * turns the raw parameters into valid values, and the inner one gets the draft and looks the entry
 * up in it. If the id is in the draft's media, `MediaDetail` fills the page; otherwise a message
 * with a back button appears.
 */
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useLayoutContext } from '@/components/layout/LayoutProvider';
import { type EditableRecordKind, getMediaPageRoute } from '@/helpers/story/editorRoutes';
import { goBack } from '@/services/goBack';
import { BodyContainer } from '../../BodyContainer';
import { EmptyListMessage } from '../../EmptyListMessage';
import { PillButton } from '../../PillButton';
import { useRouteParams } from '../../useRouteParams';
import { RecordEditorLoader } from '../RecordEditorLoader';
import { useEditorSubScreenDraft } from '../useEditorSubScreenDraft';
import { CROP_ASPECT_RATIOS, type PictureCrop } from './crops';
import { MediaDetail } from './MediaDetail';

/**
 * Plain text from the route: any of these can be missing or hold an unknown value, so they are
 * narrowed before use.
 */
interface Params {
  type?: string;
  recordId?: string;
  entryId?: string;
  crop?: string;
}

/**
 * The `key` remounts the inner component when the record or entry changes, which resets its state.
 * `Object.hasOwn` accepts just the ratios' own keys; `in` would also let inherited names such as
 * "toString" through. Other values become 'chat'.
 */
export function MediaItemPage() {
  const { type, recordId = 'new', entryId = '', crop = '' } = useRouteParams<Params>();
  // Any type other than 'storyline', even a missing one, counts as a character.
  const kind = type === 'storyline' ? 'storyline' : 'character';
  return (
    <Item
      key={`${kind} ${recordId} ${entryId}`}
      kind={kind}
      id={recordId}
      entryId={entryId}
      crop={Object.hasOwn(CROP_ASPECT_RATIOS, crop) ? (crop as PictureCrop) : 'chat'}
    />
  );
}

function Item({
  kind,
  id,
  entryId,
  crop,
}: {
  kind: EditableRecordKind;
  id: string;
  entryId: string;
  crop: PictureCrop;
}) {
  const { t } = useTranslation();
  const { top } = useSafeAreaInsets();
  const { windowWidth, windowHeight } = useLayoutContext();
  const edited = useEditorSubScreenDraft(kind, id);
  const { place, record } = edited.draft;
  // Serves both the close button and the "not found" message. The route names the foreground tab
  // whatever group the entry belongs to.
  const back = () => goBack(getMediaPageRoute(kind, id, 'foreground'));
  return (
    <RecordEditorLoader texts={`${kind}Edit`} edited={edited} home={getMediaPageRoute(kind, id, 'foreground')}>
      {() => (
        <BodyContainer>
          <View style={{ flex: 1, paddingTop: top }}>
            {record.media?.some(({ _id }) => _id === entryId) ? (
              <MediaDetail
                isPage
                kind={kind}
                place={place}
                entryId={entryId}
                crop={crop}
                onClose={back}
                width={windowWidth}
                height={Math.min(Math.round(windowHeight * 0.45), 440)}
              />
            ) : (
              <EmptyListMessage icon={['ion', 'image-outline']} text={t('media.mediaNotFound')}>
                <PillButton quiet label={t('common.back')} onPress={back} />
              </EmptyListMessage>
            )}
          </View>
        </BodyContainer>
      )}
    </RecordEditorLoader>
  );
}
