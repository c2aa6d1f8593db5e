/*
 * Shows one document in a modal with a translated title and a scrolling body. The key is looked up
 * here for the title and again inside the content, which picks and loads the text.
 */
import { useTranslation } from 'react-i18next';
import { ScrollView, StyleSheet } from 'react-native';
import { ReusableModal } from '@/components/kit/ReusableModal';
import { DOCUMENT_LABEL_KEYS } from '@/constants/legalPages';
import { DocumentContent, findDocumentByKey } from './DocumentContent';

interface Props {
  visible: boolean;
  onClose: () => void;
  docKey: string;
}

/**
 * An unknown key renders nothing, even when visible is true. Passing visible on as active ties
 * loading to opening, so a mounted but closed modal does not ask for its page.
 */
export function DocumentModal({ visible, onClose, docKey }: Props) {
  const { t } = useTranslation();
  const document = findDocumentByKey(docKey);
  if (!document) return null;
  return (
    <ReusableModal
      visible={visible}
      onClose={onClose}
      title={t(DOCUMENT_LABEL_KEYS[document.key])}
      initialHeightPercent={0.85}
      maxHeightPercent={0.9}
    >
      <ScrollView tabIndex={0} showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
        <DocumentContent docKey={docKey} active={visible} />
      </ScrollView>
    </ReusableModal>
  );
}

const styles = StyleSheet.create({ content: { paddingHorizontal: 20, paddingBottom: 32 } });
