import { useState } from 'react';

import { BottomModal } from '@/components';
import type { useSheets } from '@/components/modals/useSheets';
import { EnumFile, EnumQuestion, MAX_ATTACH_SIZE } from '@/constants/EnumDocumentation';
import { getText } from '@/i18n/getText';
import { pickFile } from '@/platform/pickFile';
import type {
  DiaAttachmentFile,
  FormQuestion,
  QuestionOption,
  SubmissionEntry,
} from '@/services/DocInAppService.types';
import { showGenericError } from '@/store/showGenericError';
import { whileSpinning } from '@/store/whileSpinning';

import { CameraModal } from '../camera/CameraModal';
import { OptionsList } from '../fields/OptionsList';
import { BottomAttachModal } from './BottomAttachModal';
import { InvalidAttachmentSizeModal } from './InvalidAttachmentSizeModal';

export type AnswerSheet = 'options' | 'attach' | 'camera' | 'tooLarge';

type Props = {
  sheets: ReturnType<typeof useSheets<AnswerSheet>>;
  question: FormQuestion;
  onAnswer: (entry: SubmissionEntry) => void;
};

/** The sheets to answer a question: the options first, then, for a document, where its file comes from. */
export function AnswerSheets({ sheets, question, onAnswer }: Props) {
  const [chosen, setChosen] = useState<QuestionOption>();
  const { id: questionId, title, type, details } = question;

  function choose(option: QuestionOption) {
    if (type === EnumQuestion.attach) {
      setChosen(option);
      sheets.closeThen(() => sheets.show('attach'));
    } else {
      onAnswer({ questionId, title, optionId: option.id, label: option.label });
      sheets.close();
    }
  }

  function attach(file: DiaAttachmentFile) {
    if (chosen) onAnswer({ questionId, title, optionId: chosen.id, label: chosen.label, file });
  }

  async function pick() {
    const kinds = ['image/*', EnumFile.pdf];
    const picked = await pickFile(kinds, MAX_ATTACH_SIZE, whileSpinning).catch(showGenericError);
    if (!picked) return;
    const { base64, ...file } = picked;
    if (base64 === '') return showGenericError(); // the bank refuses an empty file, and with it all answers
    if (base64 === undefined) sheets.show('tooLarge');
    else attach({ base64, ...file });
  }

  return (
    <>
      <BottomModal showGreyHeader title={details.title} {...sheets.of('options')}>
        <OptionsList options={details.options} onPressOption={choose} />
      </BottomModal>
      <BottomAttachModal
        {...sheets.of('attach')}
        onPhoto={() => sheets.closeThen(() => sheets.show('camera'))}
        onFile={() => sheets.closeThen(() => void pick())}
      />
      <CameraModal
        {...sheets.of('camera')}
        onPhoto={(base64) => {
          sheets.close();
          attach({ base64, name: getText('dia.attach.photoName'), type: 'image/jpeg' });
        }}
      />
      <InvalidAttachmentSizeModal {...sheets.of('tooLarge')} />
    </>
  );
}
