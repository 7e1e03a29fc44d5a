import { ServiceError } from '@/services/http/ServiceError';
import SessionStore from '@/store/SessionStore';

/** Sends what a step has to say, and answers the failure if there is one. The last step tells of it once more. */
export async function sendStep(send: () => Promise<unknown>): Promise<ServiceError | undefined> {
  try {
    await send();
    return undefined;
  } catch (error) {
    SessionStore.onboarding.isError = true;
    return ServiceError.from(error);
  }
}
