import { Colors } from '@/theme/Colors';

import { NoticeCard } from './NoticeCard';

type Props = { visible?: boolean | undefined; title?: string | undefined; subtitle?: string | undefined };

/** A card in the page that confirms what was just done. */
export function DoneCard({ visible = false, ...texts }: Props) {
  return (
    <NoticeCard
      {...texts}
      visible={visible}
      frame={{ borderColor: Colors.mintyGreen, borderWidth: 1 }}
      testID="DoneCard"
    />
  );
}
