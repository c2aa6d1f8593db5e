/*
 * Finds a document by its key and shows its text, either from a constant in the application or
 * from a page loaded by id. The key leads to an entry, the entry and the current language lead to
 * a page id, and the hook turns that id into text, an error or neither. An error offers a retry,
 * and missing text shows a skeleton.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { LoadErrorMessage } from '@/components/kit/LoadErrorMessage';
import { CustomMarkdown } from '@/components/kit/richText/CustomMarkdown';
import { Skeleton } from '@/components/kit/Skeleton';
import { GIFT_TERMS_CONTENT } from '@/constants/giftTerms';
import { DOCUMENTS, type DocumentEntry } from '@/constants/legalPages';
import { useDocumentText } from './useDocumentText';

interface Props {
  docKey: string;
  /** Loads the document each time this becomes true. */
  active?: boolean;
}

/**
 * Returns undefined for a missing or unknown key, so callers must handle that case.
 */
export const findDocumentByKey = (docKey: string | undefined) => DOCUMENTS.find(({ key }) => key === docKey);

export function DocumentContent({ docKey, active = true }: Props) {
  const document = findDocumentByKey(docKey);
  return document ? <Content document={document} active={active} /> : null;
}

/**
 * A null id in the entry selects the built-in gift terms, which show even while inactive.
 * Otherwise the id for the current language wins, and the general one is used when that language
 * has none. While inactive, null goes to the hook in place of the id.
 */
function Content({ document: { pageId, pageIdsByLang }, active }: { document: DocumentEntry; active: boolean }) {
  const { i18n } = useTranslation();
  const page = pageId === null ? null : (pageIdsByLang?.[i18n.language] ?? pageId);
  return page === null ? <PageText text={GIFT_TERMS_CONTENT} /> : <DocumentPageContent pageId={active ? page : null} />;
}

/**
 * The error is tested first, so a failed load shows the message and not an endless skeleton.
 */
export function DocumentPageContent({ pageId }: { pageId: number | null }) {
  const { text, error, retry } = useDocumentText(pageId);
  if (error) return <LoadErrorMessage error={error} retry={retry} />;
  return text === null ? <PageSkeleton /> : <PageText text={text} />;
}

const PageText = ({ text }: { text: string }) => (
  <CustomMarkdown simple noShadow fontSize={14}>
    {text}
  </CustomMarkdown>
);

/**
 * The widths double as React keys, so they must differ from one another.
 */
const LINES = ['96%', '88%', '93%', '79%', '91%', '84%', '52%'] as const;

/**
 * Taking lines from the end makes each block finish with the short 52% line, like a real
 * paragraph: five lines give 93, 79, 91, 84 and 52%.
 */
const PageSkeleton = () => (
  <View style={styles.skeleton}>
    {[7, 5, 5].map((lines, block) => (
      <View key={block} style={styles.block}>
        <Skeleton width="45%" height={20} />
        {LINES.slice(-lines).map(width => (
          <Skeleton key={width} width={width} height={12} />
        ))}
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  skeleton: { gap: 28, paddingTop: 8 },
  block: { gap: 10 },
});
