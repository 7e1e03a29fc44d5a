// Components that no page of the app uses any more.

export { AccountComponent } from './AccountComponent';
export { CardComponent } from './CardComponent';
export { CardsCarousel } from './CardsCarousel';
export { CenterContainer } from './CenterContainer';
export { CircleButton } from './CircleButton';
export { CircleCheck } from './CircleCheck';
export { ConfirmButton } from './ConfirmButton';
export { CreditCardInfo } from './CreditCardInfo';
export { CreditCardRequestSection } from './CreditCardRequestSection';
export { DidiButton } from './DidiButton';
export { DotsAnimation } from './DotsAnimation';
export { EmptyCard } from './EmptyCard';
export { HomeFooter } from './HomeFooter';
export { LockedCardComponent } from './LockedCardComponent';
export { ModalDelete } from './ModalDelete';
export { ModalUpgradeCreditCard } from './ModalUpgradeCreditCard';
export { MovementsItem } from './MovementsItem';
export { MyReadOnlyTextInput } from './MyReadOnlyTextInput';
export { PromotionsCard } from './PromotionsCard';
export { RadioGroup } from './RadioGroup';
export { RightCross } from './RightCross';
export { SelectedAccount } from './SelectedAccount';
export { Shortcuts } from './Shortcuts';
export { Slider } from './Slider';
export { TabBarDidi } from './TabBarDidi';
export { TipsModal } from './TipsModal';
