import { useState } from 'react';

import { ContainerParent } from '@/components';
import { getText } from '@/i18n/getText';
import { randomInt } from '@/utils/lists';

import { KickResult } from './KickResult';

const WAYS = ['fail0', 'fail1', 'fail2'] as const;

/** The result of a missed kick, with one of three pictures and texts at random. */
export function FailGoalScreen() {
  const [way] = useState(() => WAYS[randomInt(WAYS.length)] ?? 'fail0');
  return (
    <ContainerParent withPaddingTop testID="FailGoalScreen">
      <KickResult
        picture={`copaAmerica/fail/${way}`}
        title={getText(`penalties.failScreens.${way}.title`)}
        contentOne={getText(`penalties.failScreens.${way}.contentOne`)}
        contentTwo={getText(`penalties.failScreens.${way}.contentTwo`)}
      />
    </ContainerParent>
  );
}
