// The parts of the kit that no page uses any more.

export { AccountComponent } from '../accounts/AccountComponent';
export { HomeFooter } from '../accounts/HomeFooter';
export { MovementsItem } from '../accounts/MovementsItem';
export { SelectedAccount } from '../accounts/SelectedAccount';
export { Shortcuts } from '../accounts/Shortcuts';
export { CreditCardInfo } from '../cards/CreditCardInfo';
export { CreditCardRequestSection } from '../cards/CreditCardRequestSection';
export { LockedCardComponent } from '../cards/LockedCardComponent';
export { ModalUpgradeCreditCard } from '../cards/ModalUpgradeCreditCard';
export { CardComponent } from './CardComponent';
export { CardsCarousel } from './CardsCarousel';
export { CenterContainer } from './CenterContainer';
export { CircleButton } from './CircleButton';
export { CircleCheck } from './CircleCheck';
export { ConfirmButton } from './ConfirmButton';
export { DidiButton } from './DidiButton';
export { DotsAnimation } from './DotsAnimation';
export { EmptyCard } from './EmptyCard';
export { ModalDelete } from './ModalDelete';
export { MyReadOnlyTextInput } from './MyReadOnlyTextInput';
export { PromotionsCard } from './PromotionsCard';
export { RadioGroup } from './RadioGroup';
export { RightCross } from './RightCross';
export { Slider } from './Slider';
export { TabBarDidi } from './TabBarDidi';
export { TipsModal } from './TipsModal';
