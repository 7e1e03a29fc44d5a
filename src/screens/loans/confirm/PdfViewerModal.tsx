import { StyleSheet } from 'react-native';

import { BorderRadiusCard, ContainerParent, ModalFooterContainer, MyButton, PdfPage } from '@/components';
import { Glide } from '@/components/modals/Glide';
import { ModalBase } from '@/components/modals/ModalBase';
import { getText } from '@/i18n/getText';
import { ModalBlueHeader } from '@/navigation/confirm/ModalBlueHeader';
import { Colors } from '@/theme/Colors';

type Props = { header: string; pathFile: string; isVisible: boolean; onModalClose: () => void };

/** Shows a PDF document of the bank inside the app. */
export const PdfViewerModal = ({ header, pathFile, isVisible, onModalClose }: Props) => (
  <ModalBase visible={isVisible} onClose={onModalClose} label={header} testID="PdfViewerModal">
    <Glide way="sheet" style={styles.page}>
      <ContainerParent withPaddingBottom={false}>
        <ModalBlueHeader title={header} onBackButtonPress={onModalClose} />
        <BorderRadiusCard customStyle={styles.paper}>
          <PdfPage path={pathFile} />
        </BorderRadiusCard>
        <ModalFooterContainer>
          <MyButton label={getText('back')} onPressButton={onModalClose} />
        </ModalFooterContainer>
      </ContainerParent>
    </Glide>
  </ModalBase>
);

const styles = StyleSheet.create({
  page: { flex: 1 },
  paper: { paddingTop: 0, backgroundColor: Colors.white },
});
