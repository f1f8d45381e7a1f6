export { SwiperOnBoarding } from './SwiperOnBoarding';
