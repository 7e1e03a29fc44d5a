import type { EnumQuestion, EnumStatus } from '@/constants/EnumDocumentation';

export type DocumentationStatus = {
  status: EnumStatus;
  /** "REQUIERE_INFORMACION" when the customer has to send documents now. */
  action: string;
  /** Names the form to fill in. */
  formType: string;
};

export type QuestionOption = { id: string; label: string };

export type FormQuestion = {
  id: string;
  title: string;
  type: EnumQuestion;
  /** How many files it takes; one unless said. */
  maxAttach?: number;
  /** What can be chosen, or which kinds of document the bank accepts. */
  details: { title: string; options: QuestionOption[] };
};

export type DynamicForm = { title: string; questions: FormQuestion[] };

export type DiaAttachmentFile = {
  base64: string;
  name: string;
  type: string;
  /** Only files of the device have these two; a photo just taken has none. */
  uri?: string;
  size?: number;
};

/** One thing that the customer chose, or one file. */
export type SubmissionEntry = {
  questionId: string;
  title: string;
  optionId: string;
  label: string;
  file?: DiaAttachmentFile;
};
