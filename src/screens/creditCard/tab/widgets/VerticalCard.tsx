import { AppPicture, BlackCardImage } from '@/components';
import { useStore } from '@/store/useStore';

/** The picture of the offered card: the Zafir if the bank offers it, otherwise the green one. */
export function VerticalCard() {
  const isZafir = useStore(({ app }) =>
    app.creditCards?.some(({ segment, status }) => segment === 'BLACK' && status === 'AVAILABLE'),
  );
  return isZafir ? <BlackCardImage /> : <AppPicture name="TC-vertical-green" width={60} height={90} />;
}
