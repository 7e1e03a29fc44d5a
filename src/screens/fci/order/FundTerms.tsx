import { BodyText } from '@/components';
import { getText } from '@/i18n/getText';
import { Colors } from '@/theme/Colors';

import { openTermAndCond } from './openTermAndCond';

const Link = ({ text, onPress }: { text: string; onPress: () => void }) => (
  <BodyText accessibilityRole="link" color={Colors.dodgerBlue} text={` ${text} `} onPress={onPress} />
);

/** The terms that the customer accepts with an order, as links. */
export const FundTerms = ({ species }: { species: string }) => (
  <BodyText>
    {getText('fci.tyc.partOne')}
    <Link text={getText('fci.tyc.partTwo')} onPress={() => void openTermAndCond()} />
    {getText('fci.tyc.partThree')}
    <Link text={getText('fci.tyc.partFour')} onPress={() => void openTermAndCond(species)} />
    {getText('fci.tyc.partFive')}
  </BodyText>
);
