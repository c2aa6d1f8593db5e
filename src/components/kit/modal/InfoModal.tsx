/*
 * Presents a feature or notice in a dialog with optional badges, a description, a list of features
 * and up to two buttons. Everything comes from the props and no state is kept, so the caller
 * decides when the dialog is visible. Sections whose data is missing or empty are mostly left out,
 * which lets one layout serve short and long notices.
 */
import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { gradients, palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import { openLink } from '@/services/openLink';
import { PillButton } from '../PillButton';
import { ReusableModal } from '../ReusableModal';

/**
 * The colour must be a six-digit hex value, because an alpha byte is appended to it: `#ff8800`
 * becomes `#ff880020` for the background, about 13% opaque, and `#ff880050` for the border, about
 * 31%. The text is also the React key, so it must be unique among the badges shown.
 */
type Badge = { text: string; color: string };
type Feature = { icon: ReactNode; title?: string; text: string };

type Props = {
  visible: boolean;
  onClose: () => void;
  title?: string;
  icon?: ReactNode;
  description?: string;
  badges?: readonly Badge[];
  comingSoon?: boolean;
  features?: readonly Feature[];
  /** The primary button calls its handler. Without a handler, it closes the dialog and opens its link. */
  buttonText?: string;
  /**
   * A link or a handler alone is enough to show the primary button, which then gets the general
   * "learn more" label.
   */
  buttonLink?: string;
  /**
   * With a handler the dialog isn't closed from here and `buttonLink` is ignored, so the handler
   * has to do both if they are wanted.
   */
  onButtonPress?: () => void;
  /**
   * The secondary button appears only if both its text and its handler are given.
   */
  secondaryButtonText?: string;
  onSecondaryButtonPress?: () => void;
  maxWidth?: number;
};

export function InfoModal({
  visible,
  onClose,
  title,
  icon,
  description,
  badges = [],
  comingSoon = false,
  features = [],
  buttonText,
  buttonLink,
  onButtonPress,
  secondaryButtonText,
  onSecondaryButtonPress,
  maxWidth = 400,
}: Props) {
  const { t } = useTranslation();
  // The extra badge goes last, into a new array, so the caller's `badges` stay unchanged.
  const allBadges = comingSoon ? [...badges, { text: t('creation.comingSoon'), color: palette.orange[250] }] : badges;

  // Closing comes first, so the owner is told before the app may lose the screen to the link. With
  // neither link nor handler, a button that has just a text merely closes the dialog.
  const closeAndOpenLink = () => {
    onClose();
    if (buttonLink) openLink(buttonLink);
  };
  return (
    <ReusableModal visible={visible} onClose={onClose} title={title} autoHeight maxWidth={maxWidth}>
      <View style={styles.body}>
        {allBadges.length > 0 && (
          <View style={styles.badges}>
            {allBadges.map(({ text, color }) => (
              <Text
                key={text}
                style={[styles.badge, { color, backgroundColor: `${color}20`, borderColor: `${color}50` }]}
              >
                {text}
              </Text>
            ))}
          </View>
        )}
        <View style={styles.row}>
          {icon}
          <Text style={styles.description}>{description}</Text>
        </View>
        {features.length > 0 && (
          <View style={styles.features}>
            {features.map((feature, i) => (
              <View key={i} style={styles.row}>
                <View style={styles.featureIcon}>{feature.icon}</View>
                <Text style={styles.feature}>
                  {feature.title && <Text style={styles.featureTitle}>{feature.title} </Text>}
                  {feature.text}
                </Text>
              </View>
            ))}
          </View>
        )}
        {secondaryButtonText && onSecondaryButtonPress && (
          <PillButton {...look} label={secondaryButtonText} onPress={onSecondaryButtonPress} />
        )}
        {(buttonText || buttonLink || onButtonPress) && (
          <PillButton
            {...look}
            label={buttonText || t('common.learnMore')}
            onPress={onButtonPress ?? closeAndOpenLink}
          />
        )}
      </View>
    </ReusableModal>
  );
}

/**
 * Shared by both buttons so that they look alike. It may stand below the component because it is
 * read only when that renders.
 */
const look = { rim: gradients.softPinkFadeToBlue, fill: gradients.darkBlueToBrightBlue, height: 45 };

const styles = StyleSheet.create({
  body: { gap: 16, padding: 20, paddingTop: 4 },
  badges: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  badge: {
    ...TEXT_SIZES[12],
    overflow: 'hidden',
    paddingHorizontal: 10,
    paddingVertical: 4,
    borderRadius: 8,
    borderWidth: 1,
    fontWeight: 'bold',
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: 14 },
  description: { ...TEXT_SIZES[15], flex: 1, color: palette.whiteAlpha[90] },
  features: { gap: 12 },
  featureIcon: { width: 20, alignItems: 'center' },
  feature: { ...TEXT_SIZES[14], flex: 1, color: palette.whiteAlpha[70] },
  featureTitle: { color: palette.white, fontWeight: 'bold' },
});
