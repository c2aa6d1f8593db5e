export { LeaderboardScreen as default } from '@/components/creator/leaderboard/LeaderboardScreen';
