/*
 * Gathers the galleries of the components into the one list that the gallery page renders. A new
 * gallery has to be imported and added to the list before it appears.
 */
import { AppBarGallery } from '../app-bar/gallery';
import { AvatarGallery } from '../avatar/gallery';
import { BottomNavigationGallery } from '../bottom-navigation/gallery';
import { ButtonGallery, IconButtonGallery } from '../button/gallery';
import { CalendarGallery } from '../calendar/gallery';
import { CardGallery } from '../card/gallery';
import { CheckboxGallery } from '../checkbox/gallery';
import { ContainerGallery, IncrementalInputGallery } from '../container/gallery';
import { IconGallery } from '../icons/gallery';
import { ImageGallery } from '../image/gallery';
import { InputGallery } from '../input/gallery';
import { MenuGallery } from '../menu/gallery';
import { ModalGallery } from '../modal/gallery';
import { PaginationGallery } from '../pagination/gallery';
import { PasswordGallery } from '../password/gallery';
import { RadioGallery } from '../radio/gallery';
import { SelectGallery } from '../select/gallery';
import { SkeletonGallery } from '../skeleton/gallery';
import { StepperGallery } from '../stepper/gallery';
import { TagGallery } from '../tag/gallery';
import { TextGallery } from '../text/gallery';
import { VerificationCodeGallery } from '../verification-code/gallery';

/**
 * The order here is the order on the page, and it need not follow the folders: the container
 * folder supplies two entries that stand apart. Each entry is rendered as a component without
 * props. The page uses the function names as keys, so two entries must not share a name, and
 * listing one twice would repeat its key.
 */
export const sections = [
  TextGallery,
  IconGallery,
  ButtonGallery,
  IconButtonGallery,
  CardGallery,
  CheckboxGallery,
  RadioGallery,
  InputGallery,
  SelectGallery,
  VerificationCodeGallery,
  PasswordGallery,
  ModalGallery,
  MenuGallery,
  AppBarGallery,
  BottomNavigationGallery,
  ContainerGallery,
  CalendarGallery,
  ImageGallery,
  AvatarGallery,
  IncrementalInputGallery,
  PaginationGallery,
  StepperGallery,
  SkeletonGallery,
  TagGallery,
];
