export { appointmentRoute } from './appointmentRoute';
export { Container } from './drawer/Container';
export { icons as menuIcons } from './drawer/icons';
export { FooterGeneral } from './footer/FooterGeneral';
export { HeaderHome } from './header/HeaderHome';
export { useMemberPhoto } from './header/useMemberPhoto';
export { InnerScreen } from './InnerScreen';
export { SectionHomeScreen } from './SectionHomeScreen';
