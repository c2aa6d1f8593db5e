export { EditDmConfig as default } from '@/components/gameFunctions/legacy/EditDmConfig';
