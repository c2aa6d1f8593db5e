import Ionicons from '@expo/vector-icons/Ionicons';
import { router } from 'expo-router';
import { useTranslation } from 'react-i18next';
import { palette } from '@/constants/palette';
import { BallDisc } from './BallDisc';
import { FloatingBall } from './FloatingBall';
import { useSurface } from './useSurface';

/** While nothing plays, a ball leads to the music. It comes without the player, which most visits never need. */
export function IdleMusicBall() {
  const { t } = useTranslation();
  if (useSurface().surface !== 'idleBall') return null;
  return (
    <FloatingBall>
      <BallDisc label={t('common.music')} onPress={() => router.navigate('/music')}>
        <Ionicons aria-hidden name="musical-notes" size={24} color={palette.white} />
      </BallDisc>
    </FloatingBall>
  );
}
