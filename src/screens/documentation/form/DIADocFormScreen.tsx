import { BorderRadiusCard, ContainerParent, RetryLink } from '@/components';
import { useSheets } from '@/components/modals/useSheets';
import { Events } from '@/constants/Events';
import { Analytics } from '@/services/Analytics';
import { Colors } from '@/theme/Colors';

import type { DocInAppScreenProps } from '../DocInAppStackParams';
import { DocumentForm } from './DocumentForm';
import { RequiredDocumentsModal } from './RequiredDocumentsModal';
import { useDynamicForm } from './useDynamicForm';
import { WebFormDocumentationModal } from './WebFormDocumentationModal';

/** Asks for the documents that the bank needs. Customers who can't send them in the app get a link to its web form. */
export function DIADocFormScreen({ navigation, route }: DocInAppScreenProps<'DIAFormScreen'>) {
  const { product } = route.params;
  const sheets = useSheets<'required' | 'webForm'>();
  const { dynamicForm, loading, askAgain } = useDynamicForm(product, (isOpen) => {
    if (isOpen) return showRequired();
    Analytics.track(Events.DIA.MODAL_WEBFORM_MEP);
    sheets.closeThen(() => sheets.show('webForm')); // the list of required documents may be open
  });

  function showRequired() {
    Analytics.track(Events.DIA.MODAL_DOCINAPP_MEP);
    sheets.show('required');
  }

  return (
    <ContainerParent loading={loading} backgroundColor={Colors.cardBackgroundGray} testID="DIADocFormScreen">
      <BorderRadiusCard>
        {dynamicForm ? (
          <DocumentForm
            form={dynamicForm}
            onShowRequired={showRequired}
            onContinue={(answers) =>
              navigation.navigate('DIAConfirmScreen', { questions: dynamicForm.questions, answers, product })
            }
          />
        ) : null}
        {dynamicForm === undefined && !loading ? <RetryLink onPress={askAgain} /> : null}
      </BorderRadiusCard>
      <RequiredDocumentsModal {...sheets.of('required')} />
      <WebFormDocumentationModal {...sheets.of('webForm')} onGone={navigation.goBack} />
    </ContainerParent>
  );
}
