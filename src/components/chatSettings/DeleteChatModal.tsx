import { StyleSheet, Text } from 'react-native';
import type { GradientColors } from '@/components/kit/look/GradientBorderBackground';
import { ReusableModal } from '@/components/kit/ReusableModal';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';

interface Props {
  visible: boolean;
  /** Also called when the user declines. */
  onClose: () => void;
  /** Called when the user confirms. The parent must then close the sheet. */
  onConfirm: () => void;
  title?: string;
  description?: string;
  confirmText?: string;
  modalGradientColors?: GradientColors;
  contentBackgroundColor?: string;
}

/** Asks for confirmation before part of a chat is deleted, moved or replaced. */
export const DeleteChatModal = ({ description, confirmText, ...sheet }: Props) => (
  <ReusableModal
    {...sheet}
    autoHeight
    showConfirmButton
    confirmButtonText={confirmText}
    buttonGradientColors={[palette.red[750], palette.red[750]]}
  >
    <Text style={styles.question}>{description}</Text>
  </ReusableModal>
);

const styles = StyleSheet.create({
  question: { ...TEXT_SIZES[15], padding: 20, color: palette.whiteAlpha[85], textAlign: 'center' },
});
