import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import {
  BodyText,
  BorderRadiusCard,
  CheckBox,
  ContainerParent,
  Heading,
  ModalFooterContainer,
  MyButton,
} from '@/components';
import { MepAccountModal } from '@/components/accounts/MepAccountModal';
import { Events } from '@/constants/Events';
import { getText } from '@/i18n/getText';
import { Analytics } from '@/services/Analytics';
import { TemplateService } from '@/services/TemplateService';
import { AppActions } from '@/store/appSlice';
import { staying } from '@/store/ordersOnTheWay';
import { showDocument } from '@/store/showDocument';
import { showGenericError } from '@/store/showGenericError';
import { useAccountIn } from '@/store/useAccountIn';
import { useStore } from '@/store/useStore';
import { Colors } from '@/theme/Colors';
import { useLoading } from '@/utils/useLoading';

import type { DolarMepScreenProps } from '../DolarMepStackParams';
import { InvestmentProductCard } from './InvestmentProductCard';
import { openAccountOnce, readAccount } from './openAccountOnce';

const TERMS_FILE = 'cuenta_comitente_terminos_condiciones_.pdf';

/** The screen that opens an investment account, which holds bonds and funds. */
export function CreateInvestmentsAccount({ navigation }: DolarMepScreenProps<'CreateInvestmentsAccount'>) {
  const pesos = useAccountIn('ARS');
  const dollars = useAccountIn('USD');
  const mep = useStore(({ app }) => app.mep);
  const [hasAccepted, setAccepted] = useState(false);
  const { loading, waitFor } = useLoading();
  const [isOpenedLater, setOpenedLater] = useState(false);
  const [order] = useState(() => openAccountOnce(navigation, () => setOpenedLater(true)));

  async function open() {
    Analytics.track(Events.MEP.ACCION_CREARCUENTA);
    if (dollars && pesos) await order({ dollars, pesos });
    else showGenericError();
  }

  const readTerms = () =>
    void showDocument(waitFor(TemplateService.getDollarMEPTYC(pesos?.account ?? '', TERMS_FILE)));

  /** Goes back to the hub. The loader stays until the account is known, which decides what the hub offers. */
  async function leave() {
    setOpenedLater(false);
    await staying(readAccount());
    AppActions.setMepMessage({ mepMessage: { message: '', show: false } });
    navigation.navigate('InvestmentSelectorScreen');
  }

  const terms = getText('investmentAccount.tyc');
  return (
    <ContainerParent loading={loading} withPaddingBottom={false} testID="CreateInvestmentsAccount">
      <BorderRadiusCard>
        <ScrollView style={styles.page} contentContainerStyle={styles.content}>
          <View>
            <Heading accessibilityRole="header" text={getText('investmentAccount.makeYourMoneyGrow')} />
            <BodyText text={getText('investmentAccount.canInvest')} />
          </View>
          <InvestmentProductCard type="mep" />
          <InvestmentProductCard type="fci" />
        </ScrollView>
        <ModalFooterContainer>
          <View style={styles.terms}>
            <CheckBox
              circle
              size={20}
              accessibilityLabel={getText('investmentAccount.acceptThe') + terms}
              isChecked={hasAccepted}
              onClick={() => setAccepted(!hasAccepted)}
              testID="CreateInvestmentsAccount.terms"
            />
            <BodyText style={styles.words}>
              {getText('investmentAccount.acceptThe')}
              <BodyText accessibilityRole="link" color={Colors.dodgerBlue} onPress={readTerms} text={terms} />
            </BodyText>
          </View>
          <MyButton
            label={getText('investmentAccount.confirmButton')}
            disabled={!hasAccepted}
            onPressButton={() => void waitFor(open())}
            testID="CreateInvestmentsAccount.buttonCreate"
          />
        </ModalFooterContainer>
      </BorderRadiusCard>
      <MepAccountModal
        show={isOpenedLater}
        mep={mep}
        title={getText('dolarMep.messageModal.DOLLAR_MEP_SUBACCOUNT_CREATION_FAILED.title')}
        subtitle={getText('dolarMep.messageModal.DOLLAR_MEP_SUBACCOUNT_CREATION_FAILED.subtitle')}
        label={getText('ok')}
        didi="dollar_mep_cuenta_exitosa"
        onPress={() => void waitFor(leave())}
      />
    </ContainerParent>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  content: { gap: 16, padding: 16 },
  terms: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 44 },
  words: { flex: 1 },
});
