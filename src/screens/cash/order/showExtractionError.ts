import { ServiceError } from '@/services/http/ServiceError';
import { AppActions } from '@/store/appSlice';

import { wocErrorMessages } from './wocErrorMessages';

export function showExtractionError(error: unknown): void {
  const subtitle = wocErrorMessages(ServiceError.from(error).code);
  AppActions.showError({ errorModal: { show: true, subtitle } });
}
