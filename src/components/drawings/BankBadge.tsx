import { Colors } from '@/theme/Colors';

import { AppPicture } from './AppPicture';
import { RoundBadge } from './RoundBadge';

type Props = { code: string; size: number; label?: string | undefined; testID?: string | undefined };

/** A badge for a bank, by its logo code. The bank's name is always beside it. */
export function BankBadge({ code, size, ...rest }: Props) {
  if (code === 'OTRO') {
    return (
      <RoundBadge size={size} {...rest}>
        <AppPicture name="bank" size={size * 0.55} />
      </RoundBadge>
    );
  }
  if (code === 'LUMO') {
    return (
      <RoundBadge size={size} fill={Colors.dodgerBlue} {...rest}>
        <AppPicture name="mark" size={size * 0.7} />
      </RoundBadge>
    );
  }
  return <RoundBadge size={size} letters={code.slice(0, 3)} {...rest} />;
}
