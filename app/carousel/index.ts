export { Pager } from './Pager';
export { SwiperOnBoarding } from './SwiperOnBoarding';
