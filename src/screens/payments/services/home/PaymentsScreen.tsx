import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import {
  AlertModal,
  BodyText,
  ButtonGroup,
  CollapsibleTabs,
  ContainerParent,
  ListItem2,
  SelectorModal,
  Title,
} from '@/components';
import type { SelectorHandle } from '@/components/modals/SelectorModal';
import { Events } from '@/constants/Events';
import { FlowTypes } from '@/constants/FlowTypes';
import { PaymentModes } from '@/constants/PaymentModes';
import { getText } from '@/i18n/getText';
import { Analytics } from '@/services/Analytics';
import { FlowStatusService } from '@/services/FlowStatusService';
import { PaymentService } from '@/services/PaymentService';
import type { ServiceDebt } from '@/services/PaymentService.types';
import { TemplateService } from '@/services/TemplateService';
import { AppActions } from '@/store/appSlice';
import SessionStore from '@/store/SessionStore';
import { showGenericError } from '@/store/showGenericError';
import { useStore } from '@/store/useStore';
import { Colors } from '@/theme/Colors';
import { sortList } from '@/utils/lists';
import { noop } from '@/utils/noop';
import { useAnswer } from '@/utils/useAnswer';

import { PaymentReceiptsTab } from '../../PaymentReceiptsTab';
import { findByWord } from '../findByWord';
import type { PaymentsScreenProps } from '../PaymentsStackParams';
import { DuesSheet } from '../pay/DuesSheet';
import { ServiceDueCard } from './ServiceDueCard';
import { usePayService } from './usePayService';

/** The saved services, what is due at them, and what was paid. */
export function PaymentsScreen({ navigation, route }: PaymentsScreenProps<'PaymentsScreen'>) {
  const { searchText = '' } = route.params ?? {};
  const selector = useRef<SelectorHandle>(null);
  const services = useStore(({ app }) => app.services);
  const [isDisabled, setDisabled] = useState(false);
  const [removing, setRemoving] = useState(false);
  const { loading, pay, dues, closeDues, payDue } = usePayService(navigation, selector);
  const saved = useAnswer({
    about: '',
    async ask() {
      const { flowStatusType } = await FlowStatusService.isFlowEnabled(FlowTypes.PMC);
      if (flowStatusType !== 'ENABLED') return setDisabled(true);
      AppActions.setServices({ services: await PaymentService.getServices() });
    },
    onFailure: showGenericError,
  });

  const shown = findByWord(services, searchText, ({ organizationDescription }) => organizationDescription);
  const due = sortList(
    shown.filter(({ amount }) => amount !== 0),
    'paymentDue',
  );

  async function remove(service: ServiceDebt) {
    setRemoving(true);
    try {
      await PaymentService.removeService(service);
      AppActions.setServices({ services: services.filter((each) => each !== service) });
    } catch {
      showGenericError();
    }
    setRemoving(false);
  }
  function offerActions(service: ServiceDebt) {
    const payOption = { title: getText('payments.payService.title') };
    const removeOption = { title: getText('payments.serviceActions.deleteService') };
    selector.current
      ?.select('', [payOption, removeOption])
      .then((chosen) => (chosen === payOption ? pay(service) : remove(service)), noop);
  }
  function browse(mode: PaymentModes) {
    const isPayment = mode === PaymentModes.PAY_SERVICE;
    Analytics.track(isPayment ? Events.INTENCION_PAGAR_SERVICIOS : Events.INTENCION_AGREGAR_SERVICIO);
    navigation.navigate('AddServiceListScreen', { mode });
  }
  const leave = () => {
    setDisabled(false);
    navigation.goBack();
  };

  return (
    <ContainerParent
      loading={loading || removing || saved.loading}
      withPaddingBottom={false}
      backgroundColor={Colors.newBackgroundGrey}
      testID="PaymentsScreen"
    >
      <CollapsibleTabs
        collapsibleContent={
          <View style={styles.head}>
            <ButtonGroup
              buttons={[
                {
                  title: getText('payments.payService.title'),
                  didi: 'deposito_v_2',
                  onPress: () => browse(PaymentModes.PAY_SERVICE),
                },
                {
                  title: getText('payments.addService.title'),
                  didi: 'plus',
                  onPress: () => browse(PaymentModes.ADD_SERVICE),
                },
              ]}
            />
          </View>
        }
        tabs={[
          {
            label: getText('payments.dues'),
            component:
              shown.length === 0 ? (
                <BodyText align="center" text={getText('payments.noServices')} style={styles.none} />
              ) : (
                <View style={styles.list}>
                  <Title text={getText('payments.nextDues')} />
                  {due.map((service) => (
                    <ServiceDueCard
                      key={`${service.organizationCode} ${service.clientId}`}
                      service={service}
                      onPressAction={() => pay(service)}
                      onPressDots={() => offerActions(service)}
                    />
                  ))}
                  <Title text={getText('payments.addedServices')} />
                  {shown
                    .filter(({ amount }) => amount === 0)
                    .map((service) => (
                      <ListItem2
                        chevron
                        key={`${service.organizationCode} ${service.clientId}`}
                        title={service.organizationDescription}
                        greenLabel={service.automaticDebit ? getText('payments.ad') : undefined}
                        subtitle={service.clientId}
                        onPress={() => offerActions(service)}
                        style={styles.saved}
                      />
                    ))}
                </View>
              ),
          },
          {
            label: getText('payments.tickets'),
            renderComponent: () => <PaymentReceiptsTab getTicket={TemplateService.getPMCTicket} />,
          },
        ]}
      />
      <DuesSheet visible={dues.length > 0} dues={dues} onClose={closeDues} onSelect={payDue} />
      <SelectorModal ref={selector} />
      <AlertModal
        showAlertModal={isDisabled}
        didi="alert_2"
        title={SessionStore.help.login?.disabled_header}
        subtitle={SessionStore.help.login?.disabled_body}
        onClose={leave}
        onPressButton={leave}
      />
    </ContainerParent>
  );
}

const styles = StyleSheet.create({
  head: { padding: 16, paddingTop: 8, backgroundColor: Colors.dodgerBlue },
  none: { margin: 32 },
  list: { gap: 12, padding: 16, paddingBottom: 32 },
  saved: { minHeight: 59, borderWidth: 1, borderColor: Colors.borderGrey, backgroundColor: Colors.white },
});
