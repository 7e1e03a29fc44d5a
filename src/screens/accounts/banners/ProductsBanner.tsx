import { useStore } from '@/store/useStore';

import { BannerCarousel } from './BannerCarousel';
import { ProductBannerSkeleton } from './ProductBannerSkeleton';
import { useProductsBanner } from './useProductsBanner';

/** What the home offers this customer. */
export function ProductsBanner() {
  const { productsBanner, loading } = useProductsBanner(
    useStore(({ app }) => app.investorProfile),
    useStore(({ app }) => app.bannerCreditCardOffer),
    useStore(({ app }) => app.newRequestCreditCard),
  );
  if (loading) return <ProductBannerSkeleton />;
  return productsBanner.length > 0 ? <BannerCarousel banners={productsBanner} /> : null;
}
