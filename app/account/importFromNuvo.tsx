export { ImportFromNuvo as default } from '@/components/account/sisterImport/ImportFromNuvo';
