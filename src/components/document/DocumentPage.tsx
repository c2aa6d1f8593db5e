/*
 * Shows one document as a full scrolling page, in a centred column of limited width.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { BodyContainer } from '@/components/kit/BodyContainer';
import { STORY_COLUMN_WIDTH } from '@/constants/layout';
import { DocumentContent } from './DocumentContent';

/**
 * The content is active by default here, so its page is requested as soon as this mounts. An
 * unknown key leaves the column empty.
 */
export const DocumentPage = ({ docKey }: { docKey: string }) => (
  <BodyContainer avoidKeyboard={false}>
    <ScrollView tabIndex={0} showsVerticalScrollIndicator={false} contentContainerStyle={styles.page}>
      <View style={styles.column}>
        <DocumentContent docKey={docKey} />
      </View>
    </ScrollView>
  </BodyContainer>
);

const styles = StyleSheet.create({
  page: { alignItems: 'center', paddingHorizontal: 20, paddingTop: 16, paddingBottom: 64 },
  column: { width: '100%', maxWidth: STORY_COLUMN_WIDTH },
});
