import Ionicons from '@expo/vector-icons/Ionicons';
import { type ReactNode, useState } from 'react';
import { StyleSheet, Text } from 'react-native';
import { palette } from '@/constants/palette';
import { isOwnMedia } from '@/helpers/media/ownPictures';
import { Press } from '../Press';
import { useLook } from './look';

/** Lists build their rows anew: what somebody has asked for once stays open. */
const asked = new Set<string>();

interface Props {
  /** All addresses that would be fetched. */
  from: readonly (string | undefined)[];
  icon: 'image-outline' | 'videocam-outline';
  alt?: string;
  children: ReactNode;
}

/** What lies elsewhere is only named, with the machine it comes from, until its reader asks for it. */
export function Asked({ from, icon, alt = '', children }: Props) {
  const { text } = useLook();
  const elsewhere = from.filter(address => address && !isOwnMedia(address)) as string[];
  const [isOpen, setIsOpen] = useState(false);
  if (isOpen || elsewhere.every(address => asked.has(address))) return children;
  const label = [alt.trim(), ...new Set(elsewhere.map(hostOf))].filter(Boolean).join(' · ');
  return (
    <Press
      role="link"
      label={label}
      onPress={() => {
        for (const address of elsewhere) asked.add(address);
        setIsOpen(true);
      }}
      style={styles.link}
    >
      <Ionicons aria-hidden name={icon} size={18} color={palette.blue[100]} />
      <Text numberOfLines={2} style={[text, styles.label]}>
        {label}
      </Text>
    </Press>
  );
}

/** `stranger.example`; what stands in the text itself comes from nowhere, and is named by its kind. */
const hostOf = (address: string) =>
  /^(?:https?:\/\/(?:[^/?#\\]*@)?([^/?#\\]*)|data:([^;,]*))/i.exec(address)?.slice(1).join('') ?? '';

const styles = StyleSheet.create({
  link: {
    minHeight: 44,
    maxWidth: '100%',
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: 8,
  },
  label: { flexShrink: 1, color: palette.blue[100], fontSize: 15, lineHeight: 20 },
});
