import { AppPicture, BlackCardImage } from '@/components';
import { useStore } from '@/store/useStore';

/** The card that the customer can have: the Zafir, if it is among the offers. */
export function VerticalCard() {
  const isZafir = useStore(({ app }) => app.creditCards?.some(({ segment }) => segment === 'BLACK'));
  return isZafir ? <BlackCardImage /> : <AppPicture name="TC-vertical-green" width={60} height={90} />;
}
