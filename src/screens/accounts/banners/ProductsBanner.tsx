import type { BannerCreditCardOffer } from '@/store/BannerCreditCardOffer';
import { useStore } from '@/store/useStore';

import { BannerCarousel } from './BannerCarousel';
import { ProductBannerSkeleton } from './ProductBannerSkeleton';
import { useProductsBanner } from './useProductsBanner';

type Props = { cardOffer: BannerCreditCardOffer | null | undefined };

/** The home's banners for this customer. */
export function ProductsBanner({ cardOffer }: Props) {
  const { productsBanner, loading } = useProductsBanner(
    useStore(({ app }) => app.investorProfile),
    cardOffer,
    useStore(({ app }) => app.newRequestCreditCard),
  );
  if (loading) return <ProductBannerSkeleton />;
  return productsBanner.length > 0 ? <BannerCarousel banners={productsBanner} /> : null;
}
