export { StatsCentreScreen as default } from '@/components/creator/stats/StatsCentreScreen';
