import { ContainerParent } from '@/components';

/** The inbox. */
export const NotificationsScreen = () => <ContainerParent testID="NotificationsScreen" />;
