export { RedemptionCentreRedirect as default } from '@/components/earn/redemption/RedemptionCentreRedirect';
