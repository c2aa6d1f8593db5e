export { StatSchemaScreen as default } from '@/components/gameFunctions/stats/StatSchemaScreen';
