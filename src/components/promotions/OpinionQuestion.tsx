import { useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

import { CsatType, csatSentAs } from '@/constants/CsatType';
import { Analytics } from '@/services/Analytics';
import { noop } from '@/utils/noop';

import { CsatComponent } from './CsatComponent';

type Props = { event: Parameters<typeof Analytics.track>[0]; style?: StyleProp<ViewStyle> };

/** Asks how an operation went, and sends the answer to analytics as `event`. */
export function OpinionQuestion({ event, style }: Props) {
  const [opinion, setOpinion] = useState<CsatType | null>(null);
  const answer = (face: CsatType) => () => {
    Analytics.track({ ...event, param: { seleccion_usuario: csatSentAs[face] } });
    setOpinion(face);
  };
  return (
    <CsatComponent
      visible
      onClose={noop}
      onPressMala={answer(CsatType.MALA)}
      onPressMaso={answer(CsatType.MASO)}
      onPressGenial={answer(CsatType.GENIAL)}
      selectedCsat={opinion}
      styleContainer={style}
    />
  );
}
