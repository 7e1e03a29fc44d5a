import { ServiceError } from '@/services/http/ServiceError';
import { showErrorSheet } from '@/store/showErrorSheet';

import { wocErrorMessages } from './wocErrorMessages';

export function showExtractionError(error: unknown): void {
  const subtitle = wocErrorMessages(ServiceError.from(error).code);
  showErrorSheet({ subtitle });
}
