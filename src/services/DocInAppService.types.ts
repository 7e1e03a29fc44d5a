import type { EnumStatus } from '@/constants/EnumDocumentation';

export type DocumentationStatus = {
  status: EnumStatus;
  /** "REQUIERE_INFORMACION" when the customer must send documents now. */
  action: string;
  /** The form to open for them. */
  formType: string;
};
