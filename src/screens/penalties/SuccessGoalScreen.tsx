import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { ContainerParent } from '@/components';
import { SvgDocument } from '@/components/drawings/SvgDocument';
import { getText } from '@/i18n/getText';
import { Colors } from '@/theme/Colors';
import { randomInt } from '@/utils/lists';

import { KickResult } from './KickResult';

const WAYS = ['success0', 'success1', 'success2'] as const;

const sky = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 1 1" preserveAspectRatio="none">
  <linearGradient id="sky" x2="0" y2="1"><stop stop-color="${Colors.lightBlue}"/><stop offset="1" stop-color="${Colors.white}"/></linearGradient>
  <rect width="1" height="1" fill="url(#sky)"/>
</svg>`;

/** The result of a goal, which wins the customer a prize. */
export function SuccessGoalScreen() {
  const [way] = useState(() => WAYS[randomInt(WAYS.length)] ?? 'success0');
  return (
    <ContainerParent withPaddingTop testID="SuccessGoalScreen">
      <View style={StyleSheet.absoluteFill}>
        <SvgDocument source={sky} width="100%" height="100%" />
      </View>
      <KickResult
        large={way === 'success0'}
        picture={`copaAmerica/success/${way}`}
        title={getText('penalties.successScreens.title')}
        contentOne={getText('penalties.successScreens.contentOne')}
        contentTwo={getText('penalties.successScreens.contentTwo')}
      />
    </ContainerParent>
  );
}
