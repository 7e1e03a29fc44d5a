import { ServiceError } from '@/services/http/ServiceError';
import SessionStore from '@/store/SessionStore';

/** Sends the data of a step. Returns the failure, if any: the applicant then repeats the step. */
export async function sendStep(send: () => Promise<unknown>): Promise<ServiceError | undefined> {
  try {
    await send();
    SessionStore.onboarding.isError = false;
    return undefined;
  } catch (error) {
    SessionStore.onboarding.isError = true;
    return ServiceError.from(error);
  }
}
