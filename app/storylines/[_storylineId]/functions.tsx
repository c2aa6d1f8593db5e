export { FunctionsScreen as default } from '@/components/gameFunctions/functions/FunctionsScreen';
