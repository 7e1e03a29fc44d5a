import { ContainerParent } from '@/components';

/** What can be added to the account. */
export const MarketplaceScreen = () => <ContainerParent testID="MarketplaceScreen" />;
