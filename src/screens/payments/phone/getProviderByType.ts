import type { PhoneProvider } from '@/services/TelephonyRefillService.types';

export const getProviderByType = (
  providerType: string,
  providers: readonly PhoneProvider[] = [],
): PhoneProvider | undefined => providers.find((provider) => provider.providerType === providerType);
