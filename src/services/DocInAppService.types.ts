import type { EnumQuestion, EnumStatus } from '@/constants/EnumDocumentation';

export type DocumentationStatus = {
  status: EnumStatus;
  /** "REQUIERE_INFORMACION" when the customer has to send documents now. */
  action: string;
  /** Identifies the form to fill in. */
  formType: string;
};

export type QuestionOption = { id: string; label: string };

export type FormQuestion = {
  id: string;
  title: string;
  type: EnumQuestion;
  /** The maximum number of files. Default: one. */
  maxAttach?: number;
  /** The options to choose from; for a file, the kinds of document that the bank accepts. */
  details: { title: string; options: QuestionOption[] };
};

export type DynamicForm = { title: string; questions: FormQuestion[] };

export type DiaAttachmentFile = {
  base64: string;
  name: string;
  type: string;
  /** Like `size`, only known for files of the device: a photo just taken has neither. */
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
