import { useEffect, useState } from 'react';

import { TextView } from '@/components/texts/TextView';
import { versionName } from '@/platform/device';
import { runningUpdate } from '@/platform/updates';
import { Colors } from '@/theme/Colors';
import { FontSizes } from '@/theme/FontSizes';
import { noop } from '@/utils/noop';

/** The version that is running: "v 3.2.0", or "v 3.2.0+12" once the update called "v12" has come over the air. */
export function Version() {
  const [update, setUpdate] = useState<string>();
  useEffect(() => {
    runningUpdate().then(setUpdate, noop);
  }, []);
  return (
    <TextView
      size={FontSizes.fontMin}
      color={Colors.white}
      text={`v ${versionName}${update ? `+${update.slice(1)}` : ''}`}
      style={{ marginTop: 10, marginBottom: 12 }}
    />
  );
}
