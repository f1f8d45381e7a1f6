export { Pagination, type PaginationProps, PaginationVariants } from './Pagination';
export { Slider, type SliderProps } from './Slider';
export { Standard, type StandardProps } from './Standard';
