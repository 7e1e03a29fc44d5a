import { Colors } from '@/theme/Colors';

import { NoticeCard } from './NoticeCard';

type Props = { visible?: boolean | undefined; title?: string | undefined; subtitle?: string | undefined };

/** Stands in the page where something has just been done. */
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
