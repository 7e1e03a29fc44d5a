import { AppPicture, BodyText } from '@/components';
import { useStore } from '@/store/useStore';
import type { PictureName } from '@/theme/drawings/DrawingName';

import { getProviderByType } from './getProviderByType';

/** The wide logo of a phone company, or its name if the bank's list of companies lacks it. */
export function ProviderLogo({ provider }: { provider: string }) {
  const providers = useStore(({ app }) => app.phoneProviders);
  const logo = getProviderByType(provider, providers)?.detailUrl;
  if (!logo) return <BodyText semiBold text={provider} />;
  return <AppPicture name={logo as PictureName} width={80} height={20} accessibilityLabel={provider} />;
}
