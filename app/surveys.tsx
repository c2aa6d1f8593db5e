export { SurveysScreen as default } from '@/components/earn/walls/SurveysScreen';
