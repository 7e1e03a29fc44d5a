import { ServiceError } from '@/services/http/ServiceError';

/** Sends the data of a step. Returns the failure, if any: the applicant then repeats the step. */
export async function sendStep(send: () => Promise<unknown>): Promise<ServiceError | undefined> {
  try {
    await send();
    return undefined;
  } catch (error) {
    return ServiceError.from(error);
  }
}
