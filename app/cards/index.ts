export { Button, type MenuButtonEntry } from './Button';
export { ButtonPersonalized, type ButtonPersonalizedProps } from './ButtonPersonalized';
export { card } from './card';
export { CardBeneficiario, type CardBeneficiarioProps } from './CardBeneficiario';
export { openURLButton } from './openURLButton';
export { Paginador, type PaginadorProps } from './Paginador';
export { SvgMariposa } from './SvgMariposa';
