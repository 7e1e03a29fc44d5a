import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import {
  AlertModal,
  BodyText,
  ButtonGroup,
  CollapsibleTabs,
  ContainerParent,
  ListItem2,
  RetryLink,
  SelectorModal,
  Title,
} from '@/components';
import type { SelectorHandle } from '@/components/modals/SelectorModal';
import { Events } from '@/constants/Events';
import { PaymentModes } from '@/constants/PaymentModes';
import { getText } from '@/i18n/getText';
import { Analytics } from '@/services/Analytics';
import type { ServiceDebt } from '@/services/PaymentService.types';
import { TemplateService } from '@/services/TemplateService';
import { useHelp } from '@/store/useHelp';
import { Colors } from '@/theme/Colors';
import { END_ROOM } from '@/theme/endRoom';
import { sortList } from '@/utils/lists';
import { noop } from '@/utils/noop';
import { useLoading } from '@/utils/useLoading';

import { PaymentReceiptsTab } from '../../../PaymentReceiptsTab';
import { findByWord } from '../findByWord';
import type { PaymentsScreenProps } from '../PaymentsStackParams';
import { DuesSheet } from '../pay/DuesSheet';
import { removeService } from './removeService';
import { ServiceDueCard } from './ServiceDueCard';
import { usePayService } from './usePayService';
import { useServices } from './useServices';

/** The first page of these payments: due bills, saved services and receipts. */
export function PaymentsScreen({ navigation, route }: PaymentsScreenProps<'PaymentsScreen'>) {
  const { searchText = '' } = route.params ?? {};
  const selector = useRef<SelectorHandle>(null);
  const [hasLeft, setLeft] = useState(false);
  const removal = useLoading();
  const { disabled_header, disabled_body } = useHelp().login ?? {};
  const { loading, pay, dues, closeDues, payDue } = usePayService(navigation, selector);
  const { answer: services, loading: isAsking, hasFailed, askAgain } = useServices();

  const shown = findByWord(
    services ?? [],
    searchText,
    ({ organizationDescription }) => organizationDescription,
  );
  const due = sortList(
    shown.filter(({ amount }) => amount !== 0),
    'paymentDue',
  );

  function offerActions(service: ServiceDebt) {
    const payOption = { title: getText('payments.payService.title') };
    const removeOption = { title: getText('payments.serviceActions.deleteService') };
    selector.current
      ?.select('', [payOption, removeOption])
      .then(
        (chosen) => (chosen === payOption ? pay(service) : removal.waitFor(removeService(service))),
        noop,
      );
  }
  function browse(mode: PaymentModes) {
    const isPayment = mode === PaymentModes.PAY_SERVICE;
    Analytics.track(isPayment ? Events.INTENCION_PAGAR_SERVICIOS : Events.INTENCION_AGREGAR_SERVICIO);
    navigation.navigate('AddServiceListScreen', { mode });
  }
  const leave = () => {
    setLeft(true);
    navigation.goBack();
  };

  const none = services ? (
    <BodyText align="center" text={getText('payments.noServices')} style={styles.none} />
  ) : (
    hasFailed && <RetryLink onPress={askAgain} />
  );
  return (
    <ContainerParent
      loading={loading || removal.loading || isAsking}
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
                none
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
      <DuesSheet dues={dues} onClose={closeDues} onSelect={payDue} />
      <SelectorModal ref={selector} />
      <AlertModal
        showAlertModal={services === null && !hasLeft}
        didi="alert_2"
        title={disabled_header}
        subtitle={disabled_body}
        onClose={leave}
        onPressButton={leave}
      />
    </ContainerParent>
  );
}

const styles = StyleSheet.create({
  head: { padding: 16, paddingTop: 8, backgroundColor: Colors.dodgerBlue },
  none: { margin: 32 },
  list: { gap: 12, padding: 16, paddingBottom: END_ROOM },
  saved: { minHeight: 59, borderWidth: 1, borderColor: Colors.borderGrey, backgroundColor: Colors.white },
});
