export { MyDmConfigs as default } from '@/components/gameFunctions/legacy/MyDmConfigs';
