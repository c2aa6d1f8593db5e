export { GiftLeaderboardScreen as default } from '@/components/storyline/gifters/GiftLeaderboardScreen';
